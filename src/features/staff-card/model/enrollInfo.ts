import type { SectionInfoData } from '@/design-system/layout/SectionInfo'
import { translate } from '@/design-system/text/translate'
import { DATE_TIME_LOCALE_FORMAT } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import { StaffcardHelper } from '../services/StaffcardHelper'
import type { EnrollmentStatus } from './EnrollmentStatus'

const NOTHING = 'N/A'

function dateText(date: string | null) {
  const parsed = dayjs(date || Number.NaN)
  return parsed.isValid() ? parsed.format(DATE_TIME_LOCALE_FORMAT.common) : NOTHING
}

/** The status of an enrolment, as a section of labels and values. */
export const enrollInfo = (
  status: EnrollmentStatus,
  enrollDate: string | null,
  approvedDate: string | null,
  approver: string | null,
): SectionInfoData => ({
  title: translate('staffCard.introduce.titleInfo'),
  data: [
    {
      title: translate('staffCard.introduce.status'),
      content: translate(StaffcardHelper.getLocaleKeyLabelStatus(status), { approver }),
      contentStyle: { color: StaffcardHelper.getColorByStatus(status) },
    },
    { title: translate('staffCard.introduce.enrollDate'), content: dateText(enrollDate) },
    { title: translate('staffCard.introduce.approvedDate'), content: dateText(approvedDate) },
    { title: translate('staffCard.introduce.approver'), content: approver || NOTHING },
  ],
})
