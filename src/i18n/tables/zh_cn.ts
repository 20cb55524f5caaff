import { en, type TextTable } from '@/i18n/tables/en'

export const zh_cn: TextTable = en
