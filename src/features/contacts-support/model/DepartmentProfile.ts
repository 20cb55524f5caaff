export type DepartmentPerson = {
  domain: string
  displayName?: string | null
  avatar?: string | null
  title?: string | null
  department?: string | null
  workingEmail?: string | null
  hasQuibo?: boolean | null
}

export type DescriptionField =
  'departmentDescription' | 'departmentHeadDescription' | 'adminDescription' | 'hrbpDescription'
export type DescriptionEnding = '' | 'EN' | 'ZhCn' | 'Th' | 'ZhTw' | 'Id'

/** A department as the server keeps it; a description without an ending is Vietnamese. */
export type Department = {
  departmentCode: string
  departmentName?: string
  departmentNameEN?: string
  buCode?: string
  buName?: string
  parentDepartmentName?: string
  departmentHeadProfile?: DepartmentPerson | null
  adminsProfile?: DepartmentPerson[] | null
  hrbpsProfile?: DepartmentPerson[] | null
} & { [Field in `${DescriptionField}${DescriptionEnding}`]?: string | null }

export type DepartmentProfile = Department & {
  /** A reporting line: the line manager, the person, and whom that person manages. */
  organization: DepartmentPerson[]
  /** Whom the profile was asked for. */
  currentProfile: DepartmentPerson
}
