import { BaseSkeleton, type BaseSkeletonProps } from './BaseSkeleton'
import { BenefitSke } from './skeletons/BenefitSke'
import { EventCardHomeSke, EventCardSke } from './skeletons/EventCardSke'
import { FeedSke } from './skeletons/FeedSke'
import { GridImageSke } from './skeletons/GridImageSke'
import { InfoSectionSke } from './skeletons/InfoSectionSke'
import { OverviewSke } from './skeletons/OverviewSke'
import { PortalSke } from './skeletons/PortalSke'
import { SkeletonList } from './skeletons/SkeletonList'
import { TaskCardSke } from './skeletons/TaskCardSke'
import { UserCommentSke } from './skeletons/UserCommentSke'

/** Placeholders in the shapes of the app's common content. `<Skeleton />` itself is a single block. */
export const Skeleton = Object.assign((props: BaseSkeletonProps) => <BaseSkeleton {...props} />, {
  List: SkeletonList,
  Portal: PortalSke,
  Overview: OverviewSke,
  InfoSection: InfoSectionSke,
  Benefit: BenefitSke,
  EventCard: EventCardSke,
  EventCardHomeSke,
  Feed: FeedSke,
  UserComment: UserCommentSke,
  Task: TaskCardSke,
  GridImageSke,
})
