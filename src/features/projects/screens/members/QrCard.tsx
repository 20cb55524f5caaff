import { useRef } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ShareIcon } from '@/design-system/icons/ShareIcon'
import { QrCode } from '@/design-system/layout/QrCode'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { files } from '@/platform/files'
import { fileUrl } from '@/platform/files/fileUrl'
import { share } from '@/platform/share'
import { takeViewPicture } from '@/platform/view-picture'

const CORNERS = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const

const READ_MS = 60_000

const Leading = () => <ShareIcon width={16} height={16} color={Colors.white_01} />

/** The join link as a QR code. */
export function QrCard({ address }: { address: string }) {
  const { primary } = useTheme()
  const code = useRef<View>(null)
  const passOn = async () => {
    try {
      const path = await takeViewPicture(code)
      // The receiving app may read the file only after the share sheet has closed, so delete it later.
      const tidyUp = () => setTimeout(() => void files.remove(path).catch(() => undefined), READ_MS)
      await share.shareFile(fileUrl(path), 'project-qr.png', 'image/png').finally(tidyUp)
    } catch {} // no message if the picture or the share sheet fails
  }
  return (
    <View style={styles.card}>
      <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey="copilot.project_share_via_qr_title" />
      <View style={styles.frame}>
        {CORNERS.map((corner) => (
          <View key={corner} style={[styles.corner, styles[corner], { borderColor: primary }]} />
        ))}
        <View ref={code} collapsable={false} style={styles.paper}>
          <QrCode
            value={address}
            size={140}
            accessibilityLabel={translate('copilot.project_join_link_title')}
          />
        </View>
      </View>
      <BaseText
        textColor={Colors.grey_05}
        multilangKey="copilot.project_share_via_qr_description"
        style={styles.text}
      />
      <View style={styles.button}>
        <Button multilangLabel="orvex.post.share" Leading={Leading} onPress={passOn} />
      </View>
    </View>
  )
}

const MARK = 2

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.L,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.SM,
  },
  frame: { padding: Spacing.XS },
  // A QR code needs a white margin, also in the shared picture.
  paper: { padding: Spacing.S, backgroundColor: Colors.white_01 },
  corner: { position: 'absolute', width: 20, height: 20 },
  topLeft: { top: 0, left: 0, borderTopWidth: MARK, borderLeftWidth: MARK },
  topRight: { top: 0, right: 0, borderTopWidth: MARK, borderRightWidth: MARK },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: MARK, borderLeftWidth: MARK },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: MARK, borderRightWidth: MARK },
  text: { textAlign: 'center' },
  button: { flexDirection: 'row', alignSelf: 'stretch' },
})
