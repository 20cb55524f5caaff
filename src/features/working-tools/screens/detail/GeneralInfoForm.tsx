import { SectionInfo } from '@/design-system/layout/SectionInfo'
import { PROVIDER } from '../../components/AssetOverview'
import type { AssetDetailRecord } from '../../model/AssetRecord'

type Props = {
  componentFields: AssetDetailRecord['ComponentField']
  manufacturer?: string | null
  productType?: string | null
}

export const GeneralInfoForm = ({ componentFields, manufacturer, productType }: Props) => (
  <SectionInfo
    dataInfo={{
      data: [
        ...Object.entries(componentFields ?? {})
          .filter(([, value]) => value)
          .map(([title, value]) => ({ title, content: String(value) })),
        { txTitle: 'workingTool.assetDetail.generalForm.provider', content: PROVIDER },
        { txTitle: 'workingTool.assetDetail.generalForm.productType', content: productType || 'N/A' },
        { txTitle: 'workingTool.assetDetail.generalForm.manufacture', content: manufacturer || 'N/A' },
      ],
    }}
  />
)
