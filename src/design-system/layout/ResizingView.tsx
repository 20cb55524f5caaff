import { Component, type ComponentProps, createRef } from 'react'
import { View } from 'react-native'
import type { ResizingView as ResizingViewType } from './resizing'

type Props = ComponentProps<ResizingViewType>

/** A class component, because only `getSnapshotBeforeUpdate` can read the height before the content changes. */
export class ResizingView extends Component<Props> {
  private view = createRef<View>()
  private animation?: Animation

  private element = () => this.view.current as unknown as HTMLElement

  getSnapshotBeforeUpdate() {
    return this.element().offsetHeight
  }

  componentDidUpdate(previous: Props, _: unknown, before: number) {
    const { shown, duration = 250 } = this.props
    if (previous.shown === shown) return
    this.animation?.cancel()
    const height = this.element().offsetHeight
    if (before === height) return
    // With `hidden`, the browser could scroll the content inside the box, and it would move during a click.
    const clip = { overflow: 'clip' }
    this.animation = this.element().animate(
      [
        { ...clip, height: `${before}px` },
        { ...clip, height: `${height}px` },
      ],
      { duration, easing: 'ease-in-out' },
    )
  }

  render() {
    return <View ref={this.view}>{this.props.children}</View>
  }
}
