import { useState } from 'react'
import type { UseFieldArrayReturn } from 'react-hook-form'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { POSTAL_STATUS, type RecipientInfo } from '@/features/work'
import { ViewMore } from '@/features/work/components'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { keyboard } from '@/platform/keyboard'
import { type DomesticShippingForm, isSameRecipient, MOST_RECIPIENTS } from '../../model/shipping'
import { askToCancel, askToDelete } from './askAboutRecipient'
import { FormSection } from './FormSection'
import { RecipientAdd, RecipientEdit } from './RecipientCards'

type Rows = UseFieldArrayReturn<DomesticShippingForm, 'listRecipientInfo'>
type Props = Pick<Rows, 'fields' | 'append' | 'update' | 'remove'> & { mode: 'add' | 'edit' }

const SHOWN = 5

/** Removes the `id` that `useFieldArray` adds to each row. */
const recipientOf = ({ id, ...recipient }: Rows['fields'][number]): RecipientInfo => recipient

const openSheet = (
  mode: Props['mode'],
  onSave: (recipient: RecipientInfo) => void,
  initialData?: RecipientInfo,
) => {
  keyboard.dismiss()
  showBottomSheet('actionRecipient', {
    props: { action: initialData ? 'edit' : 'add', mode, initialData, onSave },
    options: { allowAutoResizeWithKeyboard: false },
  })
}

/** The recipients of a new request, or the parcels of a saved one, where none can be added. */
export function Recipient({ fields, append, update, remove, mode }: Props) {
  const [showsAll, setShowsAll] = useState(false)
  const isEdit = mode === 'edit'
  const shown = isEdit && !showsAll ? fields.slice(0, SHOWN) : fields
  const isFull = fields.length >= MOST_RECIPIENTS

  const add = () =>
    openSheet(mode, (recipient) => {
      const known = fields.findIndex((row) => isSameRecipient(row, recipient))
      if (known < 0) append(recipient, { shouldFocus: false })
      else update(known, { ...recipientOf(fields[known]), ...recipient })
    })
  const edit = (index: number, recipient: RecipientInfo) =>
    openSheet(mode, (changed) => update(index, { ...recipient, ...changed }), recipient)
  const drop = (index: number, recipient: RecipientInfo) =>
    isEdit
      ? askToCancel(recipient, () =>
          update(index, { ...recipient, allowedCancel: false, statusFromAF: POSTAL_STATUS.cancelled }),
        )
      : askToDelete(recipient, () => remove(index))

  const Card = isEdit ? RecipientEdit : RecipientAdd
  return (
    <FormSection
      txTitle="work.recipient"
      extra={
        <BaseText variant="subtitle2" textColor={Colors.grey_05}>
          {`(${fields.length}/${MOST_RECIPIENTS})`}
        </BaseText>
      }
    >
      <View style={styles.list}>
        {shown.map((row, index) => {
          const recipient = recipientOf(row)
          return (
            <Card
              key={row.id}
              recipient={recipient}
              onEdit={() => edit(index, recipient)}
              onDelete={() => drop(index, recipient)}
            />
          )
        })}
        {shown.length < fields.length ? (
          <ViewMore
            quantityText={String(fields.length - shown.length)}
            onViewMore={() => setShowsAll(true)}
          />
        ) : null}
        {isEdit ? null : (
          <View style={[styles.add, fields.length > 0 && styles.apart]}>
            <Button
              outline
              multilangLabel="work.addRecipient"
              Leading={isFull ? GreyPlus : Plus}
              outlineColor={isFull ? Colors.grey_05 : undefined}
              disabled={isFull}
              onPress={add}
            />
          </View>
        )}
      </View>
    </FormSection>
  )
}

const Plus = () => <PlusIcon width={16} height={16} color={Colors.primary} />
const GreyPlus = () => <PlusIcon width={16} height={16} color={Colors.grey_05} />

const styles = StyleSheet.create({
  list: { gap: Spacing.XS },
  add: { flexDirection: 'row' },
  apart: { marginTop: Spacing.XS },
})
