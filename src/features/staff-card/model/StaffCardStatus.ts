export enum StaffCardStatus {
  Active = 'active',
  Locked = 'locked',
  Requesting = 'requesting',
}
