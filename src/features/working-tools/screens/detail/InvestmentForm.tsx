import dayjs from 'dayjs'
import { BaseSkeleton } from '@/design-system/feedback/BaseSkeleton'
import { SectionInfo } from '@/design-system/layout/SectionInfo'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { getCountDate } from '@/i18n/helpers/eventTimes'
import { useLanguage } from '@/i18n/useLanguage'
import type { AssetDetailRecord } from '../../model/AssetRecord'

type Props = { assetInfo?: AssetDetailRecord; isLoading: boolean }

const longDate = (date: string) => dayjs(date).format('LL')

/** The purchase date, cost and warranty of an asset. */
export function InvestmentForm({ assetInfo, isLoading }: Props) {
  useLanguage()
  const { GeneralAssetInfo, Cost } = assetInfo ?? {}
  const { AcquitionDate: since, WarrantyExpiryDate: until } = GeneralAssetInfo ?? {}
  const awaited = (content?: string | null | 0) => ({
    content: content || 'N/A',
    CustomContent: isLoading ? <BaseSkeleton width={140} /> : undefined,
  })
  return (
    <SectionInfo
      dataInfo={{
        data: [
          { txTitle: 'workingTool.usagePurpose', content: 'N/A' },
          {
            txTitle: 'workingTool.assetDetail.investForm.purchaseDate',
            ...awaited(since && `${longDate(since)}  •  ${getCountDate(since)}`),
          },
          {
            txTitle: 'workingTool.assetDetail.investForm.investCost',
            ...awaited(Cost && `${formatThousandSeparator(Cost)} VND`),
          },
          {
            txTitle: 'workingTool.assetDetail.investForm.warrantyDate',
            ...awaited(until && longDate(until)),
          },
        ],
      }}
    />
  )
}
