import { type BlockType, kindOf } from './blockKinds'

/** Stands where a block will be once the rest of it has arrived. */
export function BlockSkeleton({ blockType }: { blockType: BlockType }) {
  const { Outline } = kindOf(blockType)
  return Outline ? <Outline /> : null
}
