/*
 * Makes answers that put the display under load: one of many chapters, and a short one with code
 * samples. The chapters go through the topics in turn and mix headings, lists, tables and code.
 * All of it goes out as a single text step, with one suggested question after the long answer.
 */
import type { Step } from '../records'
import { say } from '../texts/phrases'
import { suggestions } from './blocks'
import type { Context } from './context'
import { inLang, TOPIC_NAMES, topics } from './topics'

// Code samples in different languages. One has a line that is too long for any phone.
const CODES = [
  `\`\`\`ts
export function daysLeft(total: number, taken: number[]) {
  // Half days count as such.
  return total - taken.reduce((sum, days) => sum + days, 0)
}
\`\`\``,
  `\`\`\`python
def days_left(total: float, taken: list[float]) -> float:
    """Half days count as such."""
    return total - sum(taken)

print(days_left(14, [1, 0.5, 2.5]))
\`\`\``,
  `\`\`\`sql
SELECT person, total - COALESCE(SUM(days), 0) AS days_left FROM balances LEFT JOIN absences USING (person) WHERE year = 2026 GROUP BY person, total
ORDER BY days_left DESC;
\`\`\``,
  `\`\`\`json
{ "person": "linh.nguyen", "total": 14, "taken": [1, 0.5, 2.5], "carriedOver": true }
\`\`\``,
  `\`\`\`bash
# Everybody who has more than ten days left
curl -s "$HANDBOOK/leave?year=2026" | jq '.[] | select(.left > 10) | .person'
\`\`\``,
]

/** A very long answer: chapters with headings, lists, a table and code, until there are enough words. */
export function answerAtLength({ lang, random }: Context, words = 3000): Step[] {
  const chapters: string[] = []
  let count = 0
  // The length is checked between chapters, so the last one is complete and the total can exceed
  // the limit. Counting from 1 makes the second topic the first to appear.
  for (let chapter = 1; count < words; chapter++) {
    const topic = topics[TOPIC_NAMES[chapter % TOPIC_NAMES.length] ?? 'leave']
    // Each call draws its own number, so the same text can show different numbers within a
    // chapter.
    const line = (text: (typeof topic)['label']) =>
      inLang(text, lang).replaceAll('{n}', String(random.int(3, 30)))
    // Even chapters contain a code sample and odd ones the advice. Chapter 2 takes CODES[1],
    // chapter 8 takes CODES[4], and chapter 10 starts again at CODES[0].
    const text = [
      `## ${chapter}. ${line(topic.label)}`,
      line(topic.thought),
      topic.facts.map((fact) => `- ${line(fact)}`).join('\n'),
      `| # | ${line(topic.label)} |\n| --- | --- |\n${topic.questions.map((each, i) => `| ${i + 1} | ${line(each)} |`).join('\n')}`,
      chapter % 2 === 0 ? CODES[(chapter / 2) % CODES.length] : line(topic.advice),
      topic.questions.map((each, i) => `${i + 1}. ${line(each)}`).join('\n'),
    ].join('\n\n')
    chapters.push(text)
    // Words are counted by the spaces between them, so languages written without spaces get more
    // text for the same count.
    count += text.split(/\s+/).length
  }
  return [
    { do: 'say', text: chapters.join('\n\n') + suggestions([inLang(topics.leave.questions[0] ?? {}, lang)]) },
  ]
}

export const answerWithCode = ({ lang }: Context): Step[] => [
  { do: 'say', text: `${say('example', lang)}\n\n${CODES.slice(0, 3).join('\n\n')}\n` },
]
