import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { cropPicture } from '@/overlays/crop/cropPicture'
import type { CatalogueEntry } from '../types'

const portrait = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="90" height="90"><rect width="90" height="90" fill="${color}"/><circle cx="45" cy="36" r="16" fill="white"/><path d="M15 90a30 32 0 0 1 60 0" fill="white"/></svg>`,
  )}`

// One person for each language of the app.
const people = [
  ['James Okoro', 'Principal Software Engineer', 'Digital Platforms', 'teal'],
  ['Nguyễn Thị Thuỳ Linh', 'Chuyên viên Chính sách Đãi ngộ và Phúc lợi', 'Phòng Nhân sự', 'coral'],
  ['王欣怡', '高级产品设计师', '数字体验部', 'slateblue'],
  ['ณภัทร ศรีสุข', 'ผู้เชี่ยวชาญด้านความมั่นคงปลอดภัยของข้อมูลและระบบ', 'ฝ่ายเทคโนโลยีสารสนเทศ', 'goldenrod'],
  ['陳家豪', '資深財務分析師', '財務暨會計處', 'seagreen'],
  ['Dewi Lestari Kusumawardhani', 'Spesialis Pengembangan Organisasi', 'Sumber Daya Manusia', ''],
].map(([displayName, title, department, color], index) => ({
  displayName,
  title,
  department,
  avatar: color ? portrait(color) : null,
  domain: `person.${index}`,
  workingEmail: `person.${index}@mail.example`,
  hasQuibo: index !== 0,
}))
const [james, linh, xinyi, napat, , dewi] = people

function Chosen() {
  const [chosen, setChosen] = useState(linh.domain)
  return people
    .slice(0, 3)
    .map((person) => (
      <UserOverview
        key={person.domain}
        profile={person}
        showRadioIcon
        isSelected={person.domain === chosen}
        onPress={({ domain }) => setChosen(domain)}
      />
    ))
}

function Connected() {
  const [isConnected, setConnected] = useState(false)
  const button = <Button.Connect isConnected={isConnected} onPress={() => setConnected(!isConnected)} />
  return [linh, dewi].map((person) => (
    <UserOverview
      key={person.domain}
      profile={person}
      numberOfLinesJobTitle={1}
      hasBorderBottom={false}
      Trailing={button}
      onPress={() => undefined}
    />
  ))
}

const landscape = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800"><rect width="1200" height="800" fill="skyblue"/><circle cx="900" cy="200" r="90" fill="gold"/><path d="M0 800L400 300l300 350l200-200l300 350z" fill="seagreen"/></svg>',
)}`

function Cropped() {
  const [avatar, setAvatar] = useState<string>()
  const crop = async () => {
    const picture = await cropPicture({
      path: landscape,
      width: 800,
      height: 800,
      isRound: true,
      title: 'profile.editAvatar',
    })
    setAvatar(picture?.path)
  }
  return (
    <>
      <UserOverview profile={{ ...dewi, avatar }} />
      <Button label="Choose a part of a picture" testID="crop" onPress={crop} />
    </>
  )
}

export const entries: CatalogueEntry[] = [
  {
    name: 'Person rows',
    render: () =>
      people.map((person) => <UserOverview key={person.domain} profile={person} onPress={() => undefined} />),
  },
  {
    name: 'Name alone, name and department',
    render: () => (
      <>
        <UserOverview profile={{ displayName: 'System' }} />
        <UserOverview profile={{ ...xinyi, title: '' }} />
      </>
    ),
  },
  { name: 'To choose from', render: Chosen },
  { name: 'With a button at the end', render: Connected },
  {
    name: 'Contact cards in a chain',
    render: () => (
      <>
        <View style={styles.box}>
          <UserOverview.ContactCard contact={james} onSelectContact={() => undefined} />
        </View>
        <UserOverview.ContactCard
          contact={linh}
          hasTopLine
          hasBottomLine
          showContact
          containerStyle={[styles.box, { borderColor: useTheme().primary }]}
        />
        <View style={styles.box}>
          <UserOverview.ContactCard contact={napat} isMySelf />
        </View>
      </>
    ),
  },
  { name: 'A new avatar', render: Cropped },
  {
    name: 'A contact without Quibo',
    render: () => <UserOverview.ContactCard contact={james} showContact />,
  },
]

const styles = StyleSheet.create({
  box: { borderWidth: 0.5, borderColor: Colors.grey_10, borderRadius: 4, paddingHorizontal: 12 },
})
