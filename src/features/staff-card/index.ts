// What other features may use of the staff card.
export { EnrollmentStatus } from './model/EnrollmentStatus'
export { StaffCardServices } from './services/StaffCardServices'
