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

/** A department as the server sends it. Description fields without a language ending are Vietnamese. */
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
  /** The reporting line of `currentProfile`: the line manager, the person and the people they manage. */
  organization: DepartmentPerson[]
  /** The requested person, or else the department head. Missing if the department has none. */
  currentProfile?: DepartmentPerson
}
