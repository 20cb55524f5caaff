/*
 * Starts one Chromium page and returns functions that draw a fragment shader or an SVG string on a
 * canvas inside it. Each picture leaves the page as a base64 data URL and becomes a Buffer in
 * Node. All drawings share that page, so the caller keeps one studio for its whole run and calls
 * close at the end.
 */
import { chromium } from '@playwright/test'

/** Opens a browser page that renders fragment shaders and SVG to pictures. */
export async function openStudio() {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-gpu-watchdog'],
  })
  const page = await browser.newPage()
  // Drops everything up to the first comma of a data URL, so that data:image/png;base64,iVBO
  // leaves iVBO to decode.
  const bytes = (address) => Buffer.from(address.slice(address.indexOf(',') + 1), 'base64')

  /** Draws in strips, because the browser takes one long draw call for a hanging driver. */
  const shader = async (source, [width, height], type = 'image/png') =>
    bytes(
      await page.evaluate(
        async ({ source, width, height, type }) => {
          const canvas = document.createElement('canvas')
          Object.assign(canvas, { width, height })
          const gl = canvas.getContext('webgl2', { preserveDrawingBuffer: true, antialias: false })
          const program = gl.createProgram()
          // One oversized triangle covers the canvas without a vertex buffer: vertices 0, 1 and 2
          // land on (-1,-1), (3,-1) and (-1,3).
          const corner = `#version 300 es
            void main(){ gl_Position=vec4(vec2(gl_VertexID&1,gl_VertexID>>1)*4.-1.,0,1); }`
          for (const [kind, text] of [
            [gl.VERTEX_SHADER, corner],
            [gl.FRAGMENT_SHADER, source],
          ]) {
            const part = gl.createShader(kind)
            gl.shaderSource(part, text)
            gl.compileShader(part)
            if (!gl.getShaderParameter(part, gl.COMPILE_STATUS)) throw new Error(gl.getShaderInfoLog(part))
            gl.attachShader(program, part)
          }
          gl.linkProgram(program)
          gl.useProgram(program)
          gl.uniform2f(gl.getUniformLocation(program, 'size'), width, height)
          gl.viewport(0, 0, width, height)
          gl.enable(gl.SCISSOR_TEST)
          // Each pass redraws the same triangle, but the scissor lets only 40 rows through. A
          // height of 100 gives strips at 0, 40 and 80, the last one cut off by the canvas edge.
          for (let y = 0; y < height; y += 40) {
            gl.scissor(0, y, width, 40)
            gl.drawArrays(gl.TRIANGLES, 0, 3)
            gl.finish()
          }
          return canvas.toDataURL(type)
        },
        { source, width, height, type },
      ),
    )

  const svg = async (markup, [width, height], type = 'image/png') =>
    bytes(
      await page.evaluate(
        async ({ markup, width, height, type }) => {
          const image = new Image()
          image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(markup)}`
          // The markup must be decoded before drawImage, which would otherwise find no picture to
          // draw.
          await image.decode()
          const canvas = document.createElement('canvas')
          Object.assign(canvas, { width, height })
          canvas.getContext('2d').drawImage(image, 0, 0, width, height)
          return canvas.toDataURL(type)
        },
        { markup, width, height, type },
      ),
    )

  return { shader, svg, close: () => browser.close() }
}
