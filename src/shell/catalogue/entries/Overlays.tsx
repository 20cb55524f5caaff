import { type ReactNode, useRef, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { ALL_TAG } from '@/foundation/constants/AppConstants'
import {
  hideBottomSheet,
  hideRootOverlayEntry,
  showActionSheet,
  showActionStatus,
  showAlertModal,
  showBottomSheet,
  showRootOverlayEntry,
  showSnackBar,
  useInsetRootOverlay,
} from '@/overlays/hosts/calls'
import { AlertSheet } from '@/overlays/modals/AlertSheet'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { TemplateHeaderSheet } from '@/overlays/sheets/TemplateHeaderSheet'
import { StackedSheet, type StackedSheetRef } from '@/overlays/stack/StackedSheet'
import { dismissSheetStack } from '@/overlays/stack/sheetStack'
import type { CatalogueEntry } from '../types'

type Opener = [label: string, open: () => void]

const Openers = ({ openers, children }: { openers: Opener[]; children?: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
    {openers.map(([label, open]) => (
      <Button key={label} wrapContent outline label={label} onPress={open} />
    ))}
    {children}
  </View>
)

const said = (message: string) => () => showSnackBar({ message })

const offices = ['Bangkok', 'Da Nang', 'Ha Noi', 'Ho Chi Minh City', 'Jakarta', 'Taipei'].map(
  (displayName) => ({
    id: displayName,
    displayName,
  }),
)

const sheets: Opener[] = [
  [
    'Languages',
    () => showBottomSheet('languages', { props: { onChangeLang: (code: string) => said(code)() } }),
  ],
  ['Attachment', () => showBottomSheet('selectAttachment')],
  ['GIF', () => showBottomSheet('giphy', { props: { onSelected: said('GIF selected') } })],
  [
    'Filter',
    () =>
      showBottomSheet('filter', {
        props: {
          filter: {
            title: 'Office',
            currentOptionList: [ALL_TAG, ...offices],
            currentOption: [ALL_TAG],
            defaultOption: ALL_TAG,
            isMultiSelect: true,
            searchEnable: true,
            onChange: (chosen) => said(`${chosen.length} selected`)(),
          },
        },
      }),
  ],
  [
    'Form selection',
    () =>
      showBottomSheet('formSelection', {
        props: {
          formName: 'Office',
          selectionListData: offices,
          currentSelections: [offices[2]],
          uniqueId: (office: (typeof offices)[0]) => office.id,
          name: (office: (typeof offices)[0]) => office.displayName,
          searchOptions: {
            placeholder: 'Search',
            validateSearchItem: (text: string, office: (typeof offices)[0]) =>
              office.displayName.toLowerCase().includes(text.toLowerCase()),
          },
          onFinishSelected: ([office]: typeof offices) => said(office.displayName)(),
        },
      }),
  ],
  [
    'Expense action',
    () => {
      const onSubmit = (note: string, to = 'Nobody') => said(`${to}: ${note}`)()
      showBottomSheet('expenseActions', { props: { actionType: 'delegate', taskId: 1, onSubmit } })
    },
  ],
  [
    'Without handle',
    () =>
      showBottomSheet('selectAttachment', {
        options: { enableGestureHandler: false, onClose: said('Closed') },
      }),
  ],
  [
    'One after another',
    () => {
      showBottomSheet('selectAttachment')
      setTimeout(hideBottomSheet, 700)
      setTimeout(() => showBottomSheet('languages'), 760)
    },
  ],
]

const snackBars: Opener[] = [
  ['Text', said('Link copied')],
  ['Icon', () => showSnackBar({ txMessage: 'general.noInternet', icon: 'WifiOff', iconColor: '#EC2323' })],
  [
    'Action',
    () =>
      showSnackBar({
        message: 'The request was moved to the archive of your department',
        action: { label: 'Undo', onPress: said('Undone') },
      }),
  ],
  ['Stays', () => showSnackBar({ message: 'Pull me down', autoDismiss: false })],
]

const question = {
  title: 'Delete this post?',
  description: 'It disappears for everybody and cannot be brought back.',
  leftBtnTitle: 'Cancel',
  rightBtnTitle: 'Delete',
}

const dialogs: Opener[] = [
  ['Delete', () => showAlertModal({ ...question, variant: 'delete' })],
  ['Warning', () => showAlertModal({ title: 'Leave without saving?', rightBtnTitle: 'Leave' })],
  ['Cancel', () => showAlertModal({ ...question, variant: 'cancel' })],
  [
    'Next dialog',
    () =>
      showAlertModal({
        ...question,
        onPressRightBtn: () => showAlertModal({ title: 'Really?', rightBtnTitle: 'Yes' }),
      }),
  ],
]

const pages: Opener[] = [
  ['Success', () => showActionStatus({ status: 'success', description: 'Your request has been sent.' })],
  ['Fail', () => showActionStatus({ status: 'fail', description: 'Please try again in a moment.' })],
  ['Warning', () => showActionStatus({ status: 'warning', subTitle: 'REQ-1042' })],
  [
    'Custom buttons',
    () => showActionStatus({ status: 'success', isCustomButtonAction: true, onConfirm: said('Confirmed') }),
  ],
]

const actionSheets: Opener[] = [
  [
    'Confirm',
    () =>
      showActionSheet({
        title: 'Sign out',
        txMessage: 'general.confirmLogout',
        txLabelConfirm: 'general.signOut',
        onConfirm: said('Signed out'),
        onCancel: said('Stayed'),
      }),
  ],
  [
    'Actions',
    () =>
      showActionSheet({
        actions: ['Edit', 'Copy link', 'Delete'].map((label) => ({ label, onPress: said(label) })),
      }),
  ],
]

const Bar = () => (
  <View style={{ flexDirection: 'row', padding: 16, backgroundColor: '#FFF2E8' }}>
    <Button label="Done" onPress={hideRootOverlayEntry} />
  </View>
)

function BarOverScreens() {
  const label = `Bottom space of lists: ${useInsetRootOverlay()}`
  const [opener] = useState<Opener[]>([['Show', () => showRootOverlayEntry({ component: Bar })]])
  return (
    <Openers openers={opener}>
      <BaseText>{label}</BaseText>
    </Openers>
  )
}

function Stack() {
  const menu = useRef<StackedSheetRef>(null)
  const deeper = useRef<StackedSheetRef>(null)
  const [index, setIndex] = useState(-1)
  return (
    <>
      <Openers openers={[['Menu', () => menu.current?.present()]]}>
        <BaseText>{`Menu at ${index}`}</BaseText>
      </Openers>
      <StackedSheet ref={menu} onChange={setIndex}>
        {() => <Button label="Go deeper" onPress={() => deeper.current?.present()} />}
      </StackedSheet>
      <StackedSheet ref={deeper} height={500} drag="handle">
        {() => (
          <>
            <NewTemplateHeaderSheet title="Deeper" isShowBackIcon onBack={() => deeper.current?.dismiss()} />
            <Button label="Close all" onPress={dismissSheetStack} />
          </>
        )}
      </StackedSheet>
    </>
  )
}

const Headers = () => (
  <>
    <NewTemplateHeaderSheet title="Title" isShowBackIcon isShowCloseIcon isShowBorderBottom />
    <NewTemplateHeaderSheet title="Left" isLeftAlignTitle isRightTitleReset isShowBorderBottom />
    <TemplateHeaderSheet title="Title" isShowRightCloseIcon isShowBorderBottom />
    <TemplateHeaderSheet
      title="A title that is too long for one line of the row"
      isShowBackIcon
      isShowCloseIcon
    />
  </>
)

const AlertBody = () => (
  <AlertSheet
    status="Success"
    txTitle="codePush.newVersionInstalled"
    txDesc="codePush.messageUpdateCodePush"
    textConfirmBtn="codePush.restart"
    textCancelBtn="codePush.later"
  />
)

export const entries: CatalogueEntry[] = [
  { name: 'Bottom sheets', render: () => <Openers openers={sheets} /> },
  { name: 'Stack of sheets', render: () => <Stack /> },
  { name: 'Snack bar', render: () => <Openers openers={snackBars} /> },
  { name: 'Alert dialog', render: () => <Openers openers={dialogs} /> },
  { name: 'Action status', render: () => <Openers openers={pages} /> },
  { name: 'Action sheet', render: () => <Openers openers={actionSheets} /> },
  { name: 'Bar over the screens', render: () => <BarOverScreens /> },
  { name: 'Sheet headers', render: () => <Headers /> },
  { name: 'Alert sheet', render: () => <AlertBody /> },
]
