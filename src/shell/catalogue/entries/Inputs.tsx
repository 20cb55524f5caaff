import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { FormDateSelection } from '@/design-system/inputs/FormDateSelection'
import { FormDateTimePicker } from '@/design-system/inputs/FormDateTimePicker'
import { FormInput } from '@/design-system/inputs/FormInput'
import { FormSelection } from '@/design-system/inputs/FormSelection'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { MarkedField } from '@/design-system/inputs/MarkedField'
import { Radio } from '@/design-system/inputs/Radio'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { Switch } from '@/design-system/inputs/Switch'
import { TextArea } from '@/design-system/inputs/TextArea'
import { TextInput } from '@/design-system/inputs/TextInput'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { highlightPieces } from '@/design-system/text/highlightPieces'
import { Colors } from '@/design-system/theme/tokens'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { FileAttachment } from '@/overlays/attachments/form/FileAttachment'
import { FormAttachButton } from '@/overlays/attachments/form/FormAttachButton'
import { FormMedia } from '@/overlays/attachments/form/FormMedia'
import { FilterHorizontalBar } from '@/overlays/form/FilterHorizontalBar'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { CatalogueEntry } from '../types'

const Column = ({ children }: { children: ReactNode }) => <View style={{ gap: 24 }}>{children}</View>
const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>{children}</View>
)

function TextInputs() {
  const name = useRefTextInput()
  return (
    <Column>
      <TextInput ref={name} label="general.note" placeholder="Up to 100 characters" maxLength={100} />
      <Row>
        <Button.Text label="Fill" onPress={() => name.current?.setText('Lan Nguyen')} />
        <Button.Text label="Focus" onPress={() => name.current?.focus()} />
      </Row>
      <TextInput initValue="lan@orvex" keyboardType="email-address" error="This is no e-mail address" />
      <TextInput
        placeholder="0"
        keyboardType="numeric"
        prefix={<BaseText multilangKey="general.day" />}
        suffix={<BaseText textColor={Colors.grey_05}>/ 12</BaseText>}
      />
      <TextInput label="general.description" areaText maxLength={1000} placeholder="What happened?" />
      <TextInput isDynamicHeight multiline borderRadius={8} placeholder="Grows with its text" />
      <TextArea
        label="general.notes"
        maxLength={2000}
        placeholder={
          <BaseText
            multilangKey="copilot.provideAdditionalFeedBack"
            variant="subtitle2"
            textColor={Colors.grey_05}
          />
        }
      />
    </Column>
  )
}

const cutPrices = (line: string) => highlightPieces(line, ['\\d+ ₫', '#\\w*'], false)
const markStyle = { color: Colors.orange_03 }

function MarkedText() {
  const [text, setText] = useState('Lunch for 45 ₫, coffee for 20 ₫ #friday')
  return (
    <MarkedField
      value={text}
      cut={cutPrices}
      markStyle={markStyle}
      maxHeight={100}
      placeholder="Prices and hashtags stand out"
      onEdit={(edit) => setText(edit.text)}
    />
  )
}

function Searches() {
  const [heard, setHeard] = useState({ now: '', later: '' })
  const report = `At once: “${heard.now}”, after the pause: “${heard.later}”`
  return (
    <View style={{ marginHorizontal: -16, gap: 8 }}>
      <HeaderSearch
        placeholder="Search colleagues"
        inputProps={{ prefix: <SearchIcon width={20} stroke={Colors.grey_05} />, returnKeyType: 'search' }}
        onTextChange={(now) => setHeard((last) => ({ ...last, now }))}
        onTextChangeDebounce={(later) => setHeard((last) => ({ ...last, later }))}
        onClearTextSearch={() => setHeard({ now: '', later: '' })}
      />
      <BaseText testID="search-heard" style={{ marginHorizontal: 16 }}>
        {report}
      </BaseText>
    </View>
  )
}

function Choices() {
  const [on, setOn] = useState(true)
  const [office, setOffice] = useState('Da Nang')
  const [days, setDays] = useState(['Mon'])
  const toggle = () => setOn(!on)
  return (
    <Column>
      <Row>
        <Switch isActive={on} onChange={toggle} accessibilityLabel="Notifications" />
        <Switch isActive={!on} size="small" onChange={toggle} accessibilityLabel="Silence" />
        <Radio isSelected={on} onSelected={setOn} accessibilityLabel="Colleague" />
        <Radio isSelected={!on} size={28} onSelected={toggle} accessibilityLabel="Delegate" />
      </Row>
      <Row>
        <CheckBox isSelected={on} label="Send a copy" onPress={toggle} />
        <CheckBox isSelected disabled label="Always" />
        <CheckBox disabled label="Never" />
      </Row>
      <View>
        {['Da Nang', 'Ha Noi'].map((title) => (
          <RadioButton
            key={title}
            title={title}
            desc="Viet Nam"
            selected={office === title}
            containerStyle={{ paddingVertical: 12 }}
            onPress={() => setOffice(title)}
          />
        ))}
        {['Mon', 'Tue'].map((title) => (
          <RadioButton
            key={title}
            isMultiSelect
            title={title}
            selected={days.includes(title)}
            containerStyle={{ paddingVertical: 12 }}
            onPress={() =>
              setDays(days.includes(title) ? days.filter((day) => day !== title) : [...days, title])
            }
          />
        ))}
      </View>
    </Column>
  )
}

function Dates() {
  const [day, setDay] = useState('')
  const [expiry, setExpiry] = useState('2031-05-20 09:30')
  return (
    <Column>
      <FormDateSelection title="Return date" isRequired placeholder="Select" value={day} onChange={setDay} />
      <FormDateSelection title="Received on" value="2031-05-20" isDisable error="Ask your manager" />
      <FormDateTimePicker
        labelDate="Expires on"
        isRequired
        defaultEnabled
        value={expiry}
        minDateTimeISO="2031-05-10T08:00"
        minDate="2031-05-08"
        onChange={setExpiry}
        onInvalidPick={(message) => showSnackBar({ message })}
      />
      <BaseText testID="expiry">{expiry}</BaseText>
    </Column>
  )
}

const categories = ['Laptop', 'Phone', 'Monitor']

function Form() {
  const [category, setCategory] = useState('')
  const choose = () =>
    showBottomSheet('formSelection', {
      props: {
        formName: 'Category',
        selectionListData: categories,
        currentSelections: [category],
        uniqueId: String,
        name: String,
        onFinishSelected: ([chosen]: string[]) => setCategory(chosen),
      },
    })
  return (
    <Column>
      <FormSelection title="Category" isRequired name={category} placeHolder="Select" onPress={choose} />
      <FormSelection title="Loading" isLoading />
      <FormSelection title="Locked" disabled name="Laptop" desc="Only IT can change this" />
      <FormInput
        title="general.description"
        placeholder="general.note"
        isRequired
        isAreaTex
        maxLength={1000}
      />
      <FormAttachButton />
    </Column>
  )
}

const photo = (shade: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 4"><path fill="${shade}" d="M0 0h4v4H0z"/></svg>`)}`

function Attachments() {
  const [media, setMedia] = useState([
    { id: 'a', origin: 'camera', path: photo('#95de64') },
    { id: 'b', origin: 'storage', path: photo('#69c0ff') },
  ])
  return (
    <Column>
      <FileAttachment fileName="Invoice 2031.pdf" size={1536} removeAble />
      <FileAttachment
        fileName="Minutes of the meeting of all heads of department.docx"
        isHandleShortenName
        size={2_400_000}
        downloadable
      />
      <FormMedia media={media} onRemove={(id) => setMedia(media.filter((item) => item.id !== id))} />
    </Column>
  )
}

const statuses: FilterOption[] = [
  ALL_TAG,
  { id: 'open', displayName: 'work.open' },
  { id: 'other', displayName: 'work.others' },
]
const offices: FilterOption[] = [
  ALL_TAG,
  ...['Bangkok', 'Da Nang', 'Ha Noi'].map((displayName) => ({ id: displayName, displayName })),
]

function Filters() {
  const [status, setStatus] = useState([statuses[1]])
  const [office, setOffice] = useState(offices.slice(1))
  const [type, setType] = useState<FilterOption[]>([ALL_TAG])
  const section = (
    sectionHolder: string,
    currentOptionList: FilterOption[],
    currentOption: FilterOption[],
    set: (chosen: FilterOption[]) => void,
    isMultiSelect = false,
  ) => ({
    title: sectionHolder,
    sectionHolder,
    currentOptionList,
    currentOption,
    isMultiSelect,
    defaultOption: ALL_TAG,
    onChange: (chosen: FilterOption[]) => set(chosen.length ? chosen : [ALL_TAG]),
  })
  return (
    <FilterHorizontalBar
      containerStyle={{ marginHorizontal: -16 }}
      data={[
        section('work.status', statuses, status, setStatus),
        section('work.categories', offices, office, setOffice, true),
        section('general.type', offices, type, setType),
      ]}
    />
  )
}

export const entries: CatalogueEntry[] = [
  { name: 'Text inputs', render: () => <TextInputs /> },
  { name: 'Marked text', render: () => <MarkedText /> },
  { name: 'Search bar', render: () => <Searches /> },
  { name: 'Selection controls', render: () => <Choices /> },
  { name: 'Dates and times', render: () => <Dates /> },
  { name: 'Form fields', render: () => <Form /> },
  { name: 'Attachments', render: () => <Attachments /> },
  { name: 'Filter bar', render: () => <Filters /> },
]
