/** Posts of connections on a user's wall. */
export const WALL_POSTS = [
  'Thank you for yesterday, {name}. You explained in ten minutes what I had not understood in a month 🙏',
  'Happy new home, {name}! When do we see the balcony?',
  'Found your umbrella in the Saigon meeting room. It lives on my desk now, come and free it ☂️',
  'One year since our first project together today. Coffee is on me, {name} ☕',
]
