/** type; model; maker; cost in millions of VND; picture; properties as label=value */
const PRODUCTS = `
Laptop;Aster 14, 32 GB;Norrland Computing;36.9;laptop;Processor=8 cores, 4.2 GHz|Memory=32 GB|Storage=1 TB|Screen=14 inch, 2880 × 1800|Colour=Silver
Laptop;Aster 16 Studio, 64 GB;Norrland Computing;58.5;laptop;Processor=12 cores, 4.6 GHz|Memory=64 GB|Storage=2 TB|Screen=16 inch, 3456 × 2234
Monitor;Panorama 27;Halden Displays;9.4;monitor;Screen=27 inch, 2560 × 1440|Ports=2 × USB-C, HDMI|Stand=Height and tilt
Monitor;Panorama 34 Curved;Halden Displays;16.6;monitor;Screen=34 inch, 3440 × 1440|Ports=USB-C, 2 × HDMI
Phone;Pebble 6;Tidewater;18.9;phone;Storage=256 GB|Colour=Graphite|SIM=Company number
Tablet;Slate 11;Tidewater;14.2;tablet;Storage=128 GB|Screen=11 inch|Pen=
Headset;Quiet One;Larkspur Audio;4.6;headset;Connection=Bluetooth, USB-C|Noise cancelling=Yes|Battery=30 hours
Docking station;Harbour D2;Norrland Computing;5.3;dock;Ports=4 × USB, 2 × HDMI, LAN|Power=100 W
Keyboard;Lowline;Fjordkey;1.9;keyboard;Layout=US|Connection=Bluetooth
Mouse;Drift M3;Fjordkey;0.9;mouse;Connection=Bluetooth, USB receiver
Webcam;Clearview 4K;Larkspur Audio;3.1;webcam;Picture=4K, 30 frames a second
Software licence;Sketchbench Pro, 1 seat;Inkwell Tools;0;;Valid for=One person, two devices
`

/** Product pages by type. The other types have none. */
const PAGES: Record<string, string> = {
  Laptop:
    '<h3>Made for a day away from the desk</h3><p>Light enough for the train, fast enough for <strong>large design files</strong>. The battery lasts a whole working day.</p><ul><li>Starts in four seconds</li><li>Charges to half in 30 minutes</li><li>Fingerprint reader in the power key</li></ul><p>Keep the carton: a return needs it.</p>',
  Monitor:
    '<h3>One cable for everything</h3><p>Picture, network and power come through the same USB-C cable. The stand turns the screen upright for long documents.</p><table><tbody><tr><td>Brightness</td><td>400 cd/m²</td></tr><tr><td>Colours</td><td>98 % P3</td></tr><tr><td>Refresh rate</td><td>75 Hz</td></tr></tbody></table>',
  Phone:
    '<p>Your company phone takes <em>two SIM cards</em>, so that a private number fits in as well.</p><p>Work data stays in a profile of its own. IT Services can wipe that profile, and nothing else, when the phone is lost.</p>',
  Headset:
    '<p>Two microphones tell your voice from the office around you. Hold the left cup for two seconds to pair it.</p>',
  // A page without content.
  Tablet: '',
}

export type Product = {
  modelId: number
  typeId: number
  type: string
  model: string
  maker: string
  cost: number
  picture: string
  fields: Record<string, string>
  page?: string
}

export const PRODUCT_TYPES = [...new Set([...PRODUCTS.trim().matchAll(/^[^;]+/gm)].map(([type]) => type))]

const read = (line: string, index: number): Product => {
  const [type, model, maker, millions, picture, fields] = line.split(';')
  return {
    modelId: 4101 + index,
    typeId: 11 + PRODUCT_TYPES.indexOf(type),
    type,
    model,
    maker,
    cost: Math.round(Number(millions) * 1_000_000),
    picture,
    fields: Object.fromEntries(fields.split('|').map((field) => field.split('='))),
    page: PAGES[type],
  }
}

export const ALL_PRODUCTS = PRODUCTS.trim().split('\n').map(read)
