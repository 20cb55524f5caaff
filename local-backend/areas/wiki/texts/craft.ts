export const CRAFT = `
== plain-words | writing | books | pick ask=brand
-- en
# Write so that people read on
! Short words, short sentences, one thought each. Then take out a third.
## Before and after
| Before | After |
|---|---|
| We would like to inform you that | (nothing) |
| In the event that | If |
| Kindly proceed to submit | Please send |
| Utilise | Use |

## A test
Read it aloud. Where you run out of breath, there is a full stop missing.

> Nobody has ever complained that a mail was too short.
-- vi
# Viết để người ta muốn đọc tiếp
! Từ ngắn, câu ngắn, mỗi câu một ý. Rồi bỏ đi một phần ba.
Hãy đọc to lên. Chỗ nào bạn hụt hơi, chỗ đó thiếu dấu chấm.

== logo | writing | rocket | pick ask=brand files=team-day-plan.docx
-- en
# Our logo
! Give it room, keep its colours, never put it on a photograph of food.
- **Room:** as much as the height of the letter R, on all sides
- **Smallest size:** 24 pixels, 8 millimetres
- **Colours:** orange on white, white on orange, black on a fax

Need it as a file? Ask the Brand Desk; there are eleven versions, and they know which one you want.

== slides | writing | chart-growth | pick ask=brand files=quarter-numbers.xlsx
-- en
# Slides that help
! One idea a slide, and the idea is the title.
1. Write the titles first. They should tell the story alone.
2. Numbers as bars, not as tables.
3. Nothing smaller than 24 points. If it doesn't fit, it is two slides.
4. Finish five minutes early. It is the best gift you can give a room.

![Growth, as a bar would tell it](posts/chart-growth.webp)

== six-languages | writing | lanterns | ask=brand
-- en
# One text, six languages
! Write it once, simply. The app translates; a colleague reads it before it matters.
Idioms do not travel. "Low-hanging fruit" became a fruit stall in Bangkok.

- Dates with the month as a word
- Names as people write them themselves
- No jokes about the weather: somebody always has the other one
-- vi
# Một nội dung, sáu ngôn ngữ
! Viết một lần, thật đơn giản. Ứng dụng dịch, đồng nghiệp đọc lại khi cần.
Thành ngữ rất khó dịch. Hãy viết thẳng điều bạn muốn nói.
-- zhCn
# 一篇文字，六种语言
! 写一次，写简单。应用负责翻译，重要内容请同事再看一遍。
俗语一翻译就变味，请直接写出你的意思。
-- th
# หนึ่งข้อความ หกภาษา
! เขียนครั้งเดียวให้เข้าใจง่าย แอปแปลให้ แล้วให้เพื่อนร่วมงานช่วยอ่านก่อนใช้จริง
สำนวนมักแปลข้ามภาษาไม่ได้ เขียนสิ่งที่ต้องการสื่อตรง ๆ
-- zhTw
# 一篇文字，六種語言
! 寫一次，寫簡單。App 負責翻譯，重要內容請同事再看一遍。
成語不會旅行，請直接寫出你的意思。
-- id
# Satu teks, enam bahasa
! Tulis sekali, sederhana. Aplikasi menerjemahkan; rekan kerja membacanya dulu kalau isinya penting.
Ungkapan khas sulit diterjemahkan. Tulis saja maksud Anda.

== photographs | writing | city-morning | ask=brand
-- en
# Photographs of our work
! Real people, real light, no handshakes.
We have four hundred pictures that you may use. Ask the Brand Desk for the folder of your city.

Taking your own? Go close, then closer. And read [Taking pictures of colleagues](wiki:photos-at-work).

== learning-budget | courses | workshop | pick ask=learning request=training
-- en
# Courses and budgets
! A thousand dollars and five working days a year, for whatever makes you better at your work.
## How to use it
1. Find something. The Learning Lab helps you look.
2. Fill in **Training** and write one sentence: what will you do differently afterwards?
3. Go. Phone off.
4. Tell your team about it over lunch.

## What it covers
| Yes | No |
|---|---|
| Courses, conferences, books | Phones, tablets |
| Travel to them | Holidays before and after |
| Language lessons | Your driving licence |
-- zhTw
# 課程與預算
! 每年一千美元和五個工作天，用在任何讓你更進步的事。
1. 找到想學的，學習中心會幫忙。
2. 填寫**教育訓練**申請，寫一句話：之後會有什麼不同？
3. 去吧，手機關機。
4. 午餐時分享給團隊。

== languages | courses | lanterns | ask=learning
-- en
# Learn a colleague's language
! Twice a week, forty minutes, six languages. Mistakes are the point.
Groups start in January and August. In between there is the lunch table with the flag: sit down and order in that language.

After level B1 you can spend a week in an office where it is spoken.

== mentoring | courses | coffee | ask=learning
-- en
# Find a mentor
! Somebody here has solved it before. Ask them for an hour a month.
1. Write down what you would like to be able to do.
2. Ask the Learning Lab who knows about it.
3. Invite that person for a coffee. Nine of ten say yes.

End it after six months, with a cake. Long mentorships become friendships; that needs no form.

== feedback | courses | team-faces | pick
-- en
# How to say it
! Soon, in person, about one thing.
**What you saw.** "You answered the customer within an hour."
**What it did.** "She told me that she felt taken seriously."
**What you wish for.** "Could you show the new ones how you do that?"

It works for praise as well as for the other thing. Start with praise; you will need the practice.

== run-a-meeting | courses | |
-- en
# Run a meeting that ends early
! A question in the invitation, a decision at the end, a name behind it.
- No question? Then it is a mail.
- More than eight people? Then it is a talk.
- The person who says least decides who speaks next.

== ask-the-assistant | courses | rocket | ask=learning
-- en
# Ask the assistant well
! Say who you are, what you need and what it is for.
| Instead of | Try |
|---|---|
| Write a mail | Write three friendly sentences to a supplier who is late for the first time |
| Explain this | Explain this table to somebody who has never seen our numbers |

Check names, numbers and laws. It sounds just as sure when it is wrong.

![It draws, too](videos/city-lights.mp4)
`
