import { en, type TextTable } from '@/i18n/tables/en'

export const id: TextTable = en
