export type SvgTextProps = { xml: string; width: number; height: number }
