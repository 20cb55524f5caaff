import { Touchable } from '@/design-system/buttons/Touchable'
import { BinIcon } from '@/design-system/icons/BinIcon'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { translate } from '@/design-system/text/translate'
import { useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { RecipientInfo } from '@/features/work'
import { ItemRecipient } from '@/features/work/components'

type Props = { recipient: RecipientInfo; onEdit: () => void; onDelete: () => void }

const reach = 7

function Actions({ recipient, ...props }: Props & { canEdit: boolean; canDelete: boolean }) {
  const { primary } = useTheme()
  const name = recipient.name ?? ''
  return (
    <>
      {props.canDelete ? (
        <Touchable
          hitSlop={reach}
          accessibilityLabel={`${translate('general.delete')} ${name}`}
          onPress={props.onDelete}
        >
          <BinIcon width={20} height={20} color={Colors.error} />
        </Touchable>
      ) : null}
      {props.canEdit ? (
        <Touchable
          hitSlop={reach}
          accessibilityLabel={`${translate('general.edit')} ${name}`}
          onPress={props.onEdit}
        >
          <EditPencilOutline width={20} height={20} color={primary} />
        </Touchable>
      ) : null}
    </>
  )
}

/** A recipient of a new request. */
export const RecipientAdd = (props: Props) => (
  <ItemRecipient
    recipient={props.recipient}
    isSent={false}
    actions={<Actions canEdit canDelete {...props} />}
  />
)

/** A parcel of a saved request, with the actions that the server still allows. */
export const RecipientEdit = (props: Props) => (
  <ItemRecipient
    recipient={props.recipient}
    actions={
      <Actions
        canEdit={props.recipient.allowedEdit === true}
        canDelete={props.recipient.allowedCancel === true}
        {...props}
      />
    }
  />
)
