import { Fading } from '@/design-system/feedback/Fading'
import { ParseLink, type ParseLinkProps } from '../../components/ParseLink'
import { useParseLink } from '../../queries/useParseLink'
import { hostOf } from '../model/links'

type Props = Omit<ParseLinkProps, 'thumbnail' | 'title' | 'description' | 'isLoading'> & { url: string }

/** The preview of a link, shown when its request has ended. The host name replaces missing texts. */
export function LinkPreviewCard({ url, ...rest }: Props) {
  const { data, isPending } = useParseLink(url)
  const host = hostOf(url) ?? ''
  return (
    <Fading isShown={!isPending}>
      <ParseLink
        {...rest}
        thumbnail={data?.thumbnail}
        title={data?.title || host}
        description={data?.description || host}
      />
    </Fading>
  )
}
