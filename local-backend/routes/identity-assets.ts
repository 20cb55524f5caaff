export const IDENTITY_SCRIPT = `
const result = JSON.parse(document.querySelector('[data-result]').dataset.result)
if (window.opener) {
  window.opener.postMessage({ type: 'identity', accessToken: result.access_token, error: result.error }, location.origin)
  window.close()
}
`

export const IDENTITY_STYLE = `
* { box-sizing: border-box; margin: 0 }
body {
  min-height: 100vh; padding: 24px 16px; color: #2b2a33; -webkit-font-smoothing: antialiased;
  font: 15px/1.45 system-ui, -apple-system, "Segoe UI", Roboto, "Liberation Sans", sans-serif;
  background: radial-gradient(90% 50% at 50% 0, #ffe3d3, transparent), #faf8f7;
}
main { max-width: 420px; margin: 0 auto }
header { text-align: center; padding: 12px 0 20px }
.logo { width: 56px; height: 56px; margin-bottom: 12px }
h1 { font-size: 22px; font-weight: 650; letter-spacing: -.01em }
header p, .done p { color: #77737f; margin-top: 4px }
ul { list-style: none; padding: 0; background: #fff; border-radius: 20px; overflow: hidden;
  box-shadow: 0 1px 2px rgba(60, 30, 15, .06), 0 12px 32px rgba(60, 30, 15, .08) }
li + li a::before { content: ""; position: absolute; left: 80px; right: 0; top: 0; height: 1px; background: #f0edeb }
li a { position: relative; display: flex; gap: 14px; align-items: center; padding: 11px 16px; color: inherit; text-decoration: none }
li a:hover { background: #fff8f4 }
li a:active { background: #ffefe5 }
a:focus-visible { outline: 2px solid #fa541c; outline-offset: -2px; border-radius: 12px }
li img { border-radius: 50%; background: #f2eeeb; flex: none }
strong, small { display: block }
strong { font-weight: 600 }
small { font-size: 13px; color: #5f5b66 }
.place { color: #8a8691; font-size: 12px }
footer { text-align: center; padding: 18px 0; font-size: 12px; color: #7d7984 }
.cancel { display: inline-block; padding: 10px 24px; margin-bottom: 6px; color: #c23d10; font-size: 15px; font-weight: 600; text-decoration: none }
.done { text-align: center; padding-top: 30vh }
`
