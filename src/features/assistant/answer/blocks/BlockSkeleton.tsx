import { type BlockType, kindOf } from './blockKinds'

/** A placeholder for a block that has not arrived completely. */
export function BlockSkeleton({ blockType }: { blockType: BlockType }) {
  const { Outline } = kindOf(blockType)
  return Outline ? <Outline /> : null
}
