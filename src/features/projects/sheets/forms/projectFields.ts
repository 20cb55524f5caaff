const INSTRUCTIONS = {
  placeholder: 'copilot.project_instructions_placeholder',
  maxLength: 8000,
} as const

/** The text fields of the project sheets. */
export const projectFields = {
  name: {
    name: 'name',
    label: 'profile.name',
    placeholder: 'copilot.project_name_placeholder',
    maxLength: 150,
    isRequired: true,
  },
  description: {
    name: 'description',
    label: 'general.description',
    placeholder: 'copilot.project_description_placeholder',
    maxLength: 500,
    height: 80,
  },
  instructions: {
    ...INSTRUCTIONS,
    name: 'instructions',
    label: 'copilot.project_instructions_label',
    height: 80,
  },
  /** For a sheet that has only this field: it needs no label besides the sheet's title. */
  allInstructions: { ...INSTRUCTIONS, name: 'instructions', height: 160, isCounted: true },
  memory: {
    name: 'memory',
    placeholder: 'copilot.project_add_memory_placeholder',
    maxLength: 2000,
    isRequired: true,
    height: 100,
  },
} as const
