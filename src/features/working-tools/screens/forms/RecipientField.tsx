import { useController } from 'react-hook-form'
import { FormSelection } from '@/design-system/inputs/FormSelection'
import { translate } from '@/design-system/text/translate'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import type { RequestForm } from '../../model/requestForm'
import { required } from './AssetRequestForm'

/** Selects the colleague who will receive the assets. */
export function RecipientField() {
  useLanguage()
  const { field } = useController<RequestForm, 'transferTo'>({ name: 'transferTo', rules: required })
  const choose = () => {
    keyboard.dismiss()
    showBottomSheet('assetTransferSheet', {
      props: { initData: field.value ?? undefined, onSelectUser: field.onChange },
    })
  }
  return (
    <FormSelection
      isRequired
      title={translate('workingTool.transferForm.transferTo')}
      placeHolder={translate('workingTool.chooseColleagues')}
      name={field.value?.displayName ?? undefined}
      onPress={choose}
    />
  )
}
