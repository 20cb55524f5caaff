import { en, type TextTable } from '@/i18n/tables/en'

export const zh_tw: TextTable = en
