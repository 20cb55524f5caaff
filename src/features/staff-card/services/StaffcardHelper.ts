import { Colors } from '@/design-system/theme/tokens'
import { EnrollmentStatus } from '../model/EnrollmentStatus'

/** The label and colour of an enrolment status. */
export const StaffcardHelper = {
  /** The label for a pending enrolment has a placeholder for the `approver`. */
  getLocaleKeyLabelStatus(status: number) {
    if (status === EnrollmentStatus.Activated) return 'staffCard.enrolled'
    return status === EnrollmentStatus.Verifying ? 'staffCard.verifyingBy' : 'staffCard.notEnrolled'
  },
  getColorByStatus(status: number) {
    if (status === EnrollmentStatus.Activated) return Colors.green_02
    return status === EnrollmentStatus.Verifying ? Colors.orange_06 : Colors.red_01
  },
} as const
