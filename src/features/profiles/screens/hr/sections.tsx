import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SectionInfo, type SectionInfoData } from '@/design-system/layout/SectionInfo'

export const renderSection = ({ item }: { item: SectionInfoData }) => <SectionInfo dataInfo={item} />

export const sectionSkeletons = (amount: number) => (
  <Skeleton.List amount={amount} separatorSize="normal" template={<Skeleton.InfoSection />} />
)
