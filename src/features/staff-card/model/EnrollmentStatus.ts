/** How far the enrolment of a person's face has come. */
export enum EnrollmentStatus {
  NotEnrolled = 0,
  Activated = 1,
  /** Waits for the approver. */
  Verifying = 2,
}
