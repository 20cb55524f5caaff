const { withMainApplication } = require('expo/config-plugins')
const editSource = require('./editSource')

/**
 * Makes Android decode GIFs with Glide's own decoder. The one that `expo-image` puts in its place can end the app:
 * it writes past its memory for some interlaced GIFs, and keeps several frames of each GIF in full size.
 */
module.exports = editSource(
  withMainApplication,
  [
    'import android.content.res.Configuration\n',
    `import android.content.res.Configuration
import com.bumptech.glide.Glide
import com.bumptech.glide.load.Options
import com.bumptech.glide.load.resource.gif.ByteBufferGifDecoder
import com.bumptech.glide.load.resource.gif.GifDrawable
import com.bumptech.glide.load.resource.gif.GifDrawableResource
import com.bumptech.glide.load.resource.gif.StreamGifDecoder
import java.io.InputStream
import java.nio.ByteBuffer
import kotlin.concurrent.thread
`,
  ],
  [
    '    ApplicationLifecycleDispatcher.onApplicationCreate(this)\n',
    `    // In the background, because it would delay the start. The scripts load the first picture only later.
    thread {
      val glide = Glide.get(this)
      val fromMemory = object : ByteBufferGifDecoder(this) {
        override fun decode(source: ByteBuffer, width: Int, height: Int, options: Options): GifDrawableResource? {
          val gif = super.decode(source, width, height, options)?.get() ?: return null
          // If the size of a picture changes, expo-image can release it and still draw it. Without its frames a GIF
          // would then end the app, so they are left to the garbage collector.
          return object : GifDrawableResource(gif) {
            override fun recycle() = Unit
          }
        }
      }
      val fromStream = StreamGifDecoder(glide.registry.imageHeaderParsers, fromMemory, glide.arrayPool)
      glide.registry.prepend(ByteBuffer::class.java, GifDrawable::class.java, fromMemory)
      glide.registry.prepend(InputStream::class.java, GifDrawable::class.java, fromStream)
    }
    ApplicationLifecycleDispatcher.onApplicationCreate(this)
`,
  ],
)
