import { memo } from 'react'
import isEqual from 'react-fast-compare'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { Category, GroupCategory } from '../../model/CategoryPage'
import { SubCategoryList } from './SubCategoryList'

type Props = { groupCategories: GroupCategory[]; foldersWithoutSection: Category[]; lang: AppLanguageCode }

/** All folders inside of a folder, group by group. */
export const FolderSectionList = memo(function FolderSectionList(props: Props) {
  const { groupCategories, foldersWithoutSection, lang } = props
  return (
    <>
      {groupCategories.map(({ id, name, subCategories }) => (
        <SubCategoryList key={id} sectionName={name[lang]} subCategories={subCategories} />
      ))}
      {foldersWithoutSection.length > 0 ? <SubCategoryList subCategories={foldersWithoutSection} /> : null}
    </>
  )
}, isEqual)
