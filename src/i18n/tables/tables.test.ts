import { tables } from '@/i18n/tables'

type Texts = Record<string, string>

const flatten = (table: object, path = ''): Texts =>
  Object.assign(
    {},
    ...Object.entries(table).map(([name, value]) =>
      typeof value === 'string' ? { [path + name]: value } : flatten(value, `${path + name}.`),
    ),
  )

/** The parts that code relies on: placeholders, nestings and tags, whatever their order. */
const marks = (text: string) => (text.match(/\{\{.*?\}\}|\$t\([\w.]+|<\/?\w[^<>]*>/g) ?? []).sort()

const english = flatten(tables.en)
const mayDropPlaceholder: Record<string, string[]> = {
  id: ['general.oversizeFile', 'staffCard.popupCleanFaceID.message'],
  zh_tw: ['staffCard.popupCleanFaceID.message'],
  th: ['staffCard.popupCleanFaceID.message'],
}

/** Texts that are the same in all languages: names, and words that people know in English. */
const sameEverywhere = [
  ...Object.keys(tables).map((code) => `profile.setting.languages_${code}`),
  ...['react', 'html', 'chart', 'diagram'].map((type) => `copilot.create_artifact_type_${type}`),
  ...['actionMessageForm', 'fiscalMonth', 'dueIn_zero'].map((name) => `expense.${name}`),
  ...['auto_approved', 'approved'].map((status) => `expense.labelStepStatus_${status}`),
  ...['Care', 'ESign', 'DIdiz'].map((service) => `work.serviceType_${service}`),
  'copilot.artifacts_menu_item',
  'copilot.project_zero_kb',
  'expense.billDetail.placeholderNoteInput',
  'expense.delegateForm.placeholderOtherOption',
  'orvex.moduleName',
  'profile.copyRight',
  'profile.hrProfile.relationshipCode',
  'work.itAssetType_enroll_id_120',
  'workingTool.assetOrderDetail.headerTitle',
  'workingTool.expectDeliveryDate',
]

test.each(Object.entries(tables))(
  'the %s table has the keys, placeholders and tags of the English table',
  (code, table) => {
    const texts = flatten(table)
    const keys = Object.keys(english)
    expect(Object.keys(texts).sort()).toEqual([...keys].sort())
    expect(keys.filter((key) => !texts[key])).toEqual([])

    const exempt = mayDropPlaceholder[code] ?? []
    const marked = keys.filter((key) => !exempt.includes(key))
    expect(Object.fromEntries(marked.map((key) => [key, marks(texts[key])]))).toEqual(
      Object.fromEntries(marked.map((key) => [key, marks(english[key])])),
    )

    const pick = (from: Texts) => sameEverywhere.map((key) => [key, from[key]])
    expect(pick(texts)).toEqual(pick(english))

    // Screens look for one text inside another, to make it bold or tappable.
    for (const action of ['approve', 'reject', 'delegate']) {
      expect(texts[`general.labelDoAction_${action}`]).toBe(texts[`general.${action}`])
    }
    expect(texts['expense.approveForm.descPredefinedRule']).toContain(
      texts['expense.approveForm.predefinedRules'],
    )
    expect(texts['staffCard.privacy.agree_desc']).toContain(texts['staffCard.privacy.agree'])
    expect(texts['work.submitNotAllowedContent']).toContain(texts['work.theReceptionist'])
    expect(texts['work.warningCancelRequest']).toContain(texts['work.theReceptionist'])

    if (table !== tables.en) {
      const ones = keys.filter(
        (key) => key.endsWith('_one') && texts[key] !== texts[key.replace(/_one$/, '_other')],
      )
      expect(ones).toEqual([])
    }
  },
)
