import { en, type TextTable } from '@/i18n/tables/en'

export const th: TextTable = en
