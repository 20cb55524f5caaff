import { useState } from 'react'
import { View } from 'react-native'
import { Markdown } from '@/design-system/markdown/Markdown'
import { markdownRules } from '@/design-system/markdown/markdownRules'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { showSnackBar } from '@/overlays/hosts/calls'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import { seededPicture } from '../samples'
import type { CatalogueEntry } from '../types'

const post =
  'Good morning everyone! <mention userId=7 domain=linh.nguyen>Nguyễn Thị Thuỳ Linh</mention> and I walked the ' +
  'new trail on Saturday.\n\nThe photos are at https://photos.example.com/trail/#weekend, and the next walk is on ' +
  '*B*Sunday, 7:00*/B*. Bring water, a hat and a friend 🥾 #weekend #outdoorclub\nWe meet at the main gate, ride ' +
  'together to the foot of the hill and are back for lunch. Families are welcome, and so are dogs.'

const said = (message: string) => showSnackBar({ message })

function Post() {
  const [isFullDetail, setFullDetail] = useState(false)
  return (
    <TextFormatRenderer
      text={post}
      isFullDetail={isFullDetail}
      listHashtags={['#weekend', '#outdoorclub']}
      onSeemore={() => setFullDetail(true)}
      onPressHashTag={said}
      onPressUserMentioned={said}
    />
  )
}

const page = `
<h2>Travelling for work</h2>
<p>Book at least <strong>two weeks</strong> ahead. The <a href="https://travel.example.com/guide">travel guide</a>
has the details, and <a href="mailto:travel@orvex.example">the travel desk</a> answers <i>every</i> question.</p>
<h4>Before you go</h4>
<ol><li>Ask your manager.</li><li>Fill in the form:<ul><li>where and when</li><li>what it costs</li></ul></li>
<li><p>Wait for the approval.</p></li></ol>
<blockquote><p>Trains before planes, wherever the train takes less than five hours.</p></blockquote>
<figure class="image"><img src="${seededPicture('island-morning')}" width="1600" height="900" alt="An island in the morning"><figcaption>Our office by the sea</figcaption></figure>
<figure class="table"><table><thead><tr><th>City</th><th>Hotel</th><th>Per day</th></tr></thead><tbody>
<tr><td>Bangkok</td><td>up to 90 USD</td><td style="text-align:right">35 USD</td></tr>
<tr><td>Taipei</td><td>up to 120 USD</td><td style="text-align:right">45 USD</td></tr>
<tr><td colspan="2">Everywhere else: <a href="https://travel.example.com/rates">rates</a></td><td style="text-align:right">40 USD</td></tr>
</tbody></table></figure>
<p>Have a <span style="color:hsl(120,60%,35%)">good trip</span>!</p>`

const answer = `## Three steps

1. Ask your **manager**.
2. Fill in the [form](https://forms.example.com), *or*
3. run \`npm start\`:

\`\`\`ts
const days = left - taken // what is left
\`\`\`

| City | Per day |
|---|---|
| Bangkok | 35 USD |
| Taipei | **40 USD** |`

const rules = markdownRules({ onPressImage: said, onPressCopy: said })

export const entries: CatalogueEntry[] = [
  { name: 'A post, cut until "see more" is pressed', render: () => <Post /> },
  {
    name: 'Three lines at most',
    render: () => <TextFormatRenderer isFullDetail numberOfLines={3} text={post.replaceAll('\n', ' ')} />,
  },
  {
    name: 'Markup that somebody tried to sneak in',
    render: () => (
      <TextFormatRenderer
        text={
          '<script>alert(1)</script><b onclick="alert(1)">Only the words</b> <img src=x onerror=alert(1)> are left.'
        }
      />
    ),
  },
  {
    name: 'Markdown',
    render: () => (
      <View>
        <Markdown content={answer} rules={rules} onLinkPress={() => false} />
      </View>
    ),
  },
  {
    name: 'A page of the editor',
    render: () => (
      <View>
        <TextCKEditor htmlSource={page} width={deviceWidth - 32} />
      </View>
    ),
  },
]
