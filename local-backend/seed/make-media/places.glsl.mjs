/**
 * Landscapes and cities. `land` is the height of the ground at p (x, z), `tint` its colour. `sky` has the
 * colours from the horizon to the top. In cities, `city` is the height of the houses at p.
 */
const BASE = {
  land: '-1.',
  tint: 'vec3(.2)',
  sun: [-0.5, 0.25, 1],
  glow: '#ffd9a0',
  light: 1,
  mist: 0.012,
  eye: [0, 1.2, 0],
  look: [0, 1, 10],
  zoom: 1.7,
  stars: 0,
  clouds: 0.6,
  lit: 0,
  ripple: 0.02,
  sea: 0,
  expose: 0.66,
}
/**
 * GLSL text, not a value: it is pasted into a tint, where p is the point on the ground. Noise of 0
 * gives the first colour and noise of 1 the second.
 */
const GRASS = 'mix(vec3(.20,.31,.08),vec3(.38,.40,.15),noise(p.xz*3.))'
/**
 * The height p.y is added to both noise coordinates, so the pattern also changes up a steep wall
 * instead of running down it in streaks. The brightness goes from .7 to 1.2 times the colour.
 */
const ROCK = 'vec3(.34,.30,.27)*(.7+.5*noise(p.xz*6.+p.y*9.))'

/**
 * The strings are pasted into the shader as GLSL, so their float numbers need a decimal point. In
 * land and city, p.y is the depth z; in tint, p has three parts, p.y is the height and n the
 * normal of the ground. Water lies at the height sea, so -9 puts it far below the scene, and in a
 * city any value below -1 also turns on the streets. In city, CITY swaps only the spellings p,
 * with its comma and p.y for the grid cell: blocks(p,3.2) becomes blocks(cell,3.2).
 */
export const PLACES = {
  'mountain-lake': {
    land: 'ridge(p*.15+3.1)*8.5*smoothstep(7.,27.,p.y+abs(p.x+.6)*1.5)-.32',
    tint: `mix(mix(${GRASS},${ROCK},smoothstep(.75,.5,n.y)),vec3(.9,.93,.97),smoothstep(2.4,3.5,p.y+n.y+.6*noise(p.xz*2.)))`,
    sky: ['#cfe4f2', '#3f7fc1'],
    sun: [-0.7, 0.55, -0.3],
    light: 1.1,
    mist: 0.008,
    eye: [0, 0.9, 0],
    look: [0, 1.9, 10],
    ripple: 0.012,
    expose: 0.8,
  },
  'misty-hills': {
    land: 'fbm(p*.22+9.)*3.4*smoothstep(0.,5.,p.y)+trees(p,.16,.26)',
    tint: 'mix(vec3(.07,.15,.09),vec3(.14,.23,.1),noise(p.xz*5.))',
    sky: ['#bcd6ea', '#3f7fc8'],
    sun: [0.6, 0.35, 1],
    glow: '#ffe2b8',
    mist: 0.017,
    eye: [0, 4.4, -1],
    look: [0, 2.6, 10],
    sea: -9,
    expose: 1.05,
  },
  'snow-peak': {
    land: 'ridge(p*.13+vec2(7.7,2.2))*9.*smoothstep(0.,20.,p.y)+1.5*exp(-.02*dot(p-vec2(1,24),p-vec2(1,24)))*3.',
    tint: `mix(${ROCK},vec3(.93,.95,1.),smoothstep(.42,.62,n.y+.1*noise(p.xz*7.)))`,
    sky: ['#f8cdb4', '#4a6fae'],
    sun: [-0.8, 0.3, 0.1],
    glow: '#ffb083',
    light: 1.25,
    mist: 0.012,
    eye: [0, 3.2, 0],
    look: [0.3, 4.4, 10],
    sea: -9,
    zoom: 1.5,
    stars: 0.1,
  },
  'sunset-sea': {
    sky: ['#ff9a5a', '#4b4a8f'],
    sun: [0.1, 0.07, 1],
    glow: '#ffcf7a',
    light: 1.5,
    eye: [0, 1.1, 0],
    look: [0, 1.45, 10],
    ripple: 0.06,
    clouds: 1,
    mist: 0.004,
  },
  'island-morning': {
    land: '-1.+5.2*exp(-.10*dot(p-vec2(-3.4,15),p-vec2(-3.4,15)))*(.5+fbm(p*.7))+3.4*exp(-.16*dot(p-vec2(5.,19),p-vec2(5.,19)))*(.5+fbm(p*.6))+1.9*exp(-.25*dot(p-vec2(1.2,12),p-vec2(1.2,12)))+trees(p,.2,.17)*step(-.1,-1.+5.2*exp(-.10*dot(p-vec2(-3.4,15),p-vec2(-3.4,15))))',
    tint: `mix(vec3(.93,.80,.56),mix(vec3(.06,.22,.07),vec3(.2,.36,.1),noise(p.xz*4.)),smoothstep(.08,.24,p.y+.08*noise(p.xz*5.)))`,
    sky: ['#d8f3f7', '#2f93cf'],
    sun: [-0.6, 0.8, -0.4],
    light: 1.25,
    mist: 0.006,
    eye: [0, 2.5, 0],
    look: [0, 1.3, 10],
    ripple: 0.03,
    water: '#0c8f9c',
    expose: 0.8,
  },
  'rice-terraces': {
    land: 'steps(fbm(p*.17+4.)*4.6*smoothstep(-3.,9.,p.y+1.5*sin(p.x*.4)))',
    tint: 'mix(mix(vec3(.42,.55,.10),vec3(.62,.66,.18),noise(p.xz*1.3)),vec3(.12,.21,.06),smoothstep(.9,.6,n.y))',
    sky: ['#ffe0ae', '#3f93dc'],
    sun: [0.7, 0.4, 0.6],
    glow: '#ffe0a0',
    light: 1.3,
    mist: 0.008,
    eye: [0, 5.4, -2],
    look: [0, 2.2, 8],
    sea: -9,
    expose: 0.85,
  },
  forest: {
    land: 'fbm(p*.16+2.)*4.6*smoothstep(-2.,9.,p.y)+trees(p,.3,.62)',
    tint: 'mix(vec3(.03,.12,.07),vec3(.13,.29,.09),noise(p.xz*4.)+.35*noise(floor(p.xz/.55)*3.7))',
    sky: ['#ffe4a8', '#5fb0d8'],
    sun: [-0.5, 0.45, 0.8],
    glow: '#fff0b8',
    light: 1.4,
    mist: 0.02,
    eye: [0, 4.2, -1],
    look: [0, 2.7, 8],
    sea: -9,
    expose: 1.0,
  },
  'night-ridge': {
    land: 'ridge(p*.14+1.3)*6.*smoothstep(2.,18.,p.y)-.25+trees(p,.2,.3)*smoothstep(3.,4.,p.y)*smoothstep(9.,8.,p.y)',
    tint: 'vec3(.05,.07,.13)',
    sky: ['#e08a6a', '#0b1238'],
    sun: [0.2, 0.02, 1],
    glow: '#ff9a66',
    light: 0.3,
    mist: 0.01,
    eye: [0, 0.9, 0],
    look: [0, 2.5, 10],
    zoom: 1.3,
    stars: 1,
    clouds: 0.1,
    ripple: 0.01,
  },
  'city-dusk': {
    city: 'blocks(p,3.2)',
    sky: ['#ff9e70', '#39407e'],
    sun: [0.35, 0.08, 1],
    glow: '#ffd08a',
    light: 0.7,
    mist: 0.008,
    eye: [0, 6.4, -2],
    look: [0, 3.6, 10],
    lit: 0.3,
    sea: -9,
  },
  'city-night': {
    city: 'blocks(p,4.2)',
    sky: ['#3d5aa0', '#060b26'],
    sun: [0.3, 0.4, 1],
    glow: '#6a5aa8',
    light: 0.22,
    mist: 0.009,
    eye: [0, 7.5, -2],
    look: [0, 3.2, 8],
    lit: 0.34,
    stars: 0.5,
    clouds: 0.2,
    sea: -9,
    zoom: 1.4,
    expose: 0.9,
  },
  'city-morning': {
    city: 'blocks(p,3.)',
    sky: ['#ffd6ae', '#4f98e0'],
    sun: [-0.8, 0.4, 0.4],
    glow: '#fff0c8',
    light: 1.3,
    mist: 0.011,
    eye: [0.4, 5.2, -2],
    look: [0, 3.2, 10],
    lit: 0.06,
    sea: -9,
    expose: 0.95,
  },
  'skyline-wide': {
    city: 'blocks(p,4.4)*smoothstep(12.,13.,p.y)*smoothstep(40.,26.,p.y)',
    sky: ['#ffb38a', '#4760a8'],
    sun: [-0.5, 0.1, 1],
    glow: '#ffd9a0',
    light: 0.8,
    mist: 0.01,
    eye: [0, 1.1, 0],
    look: [0, 2.0, 10],
    zoom: 1.15,
    lit: 0.24,
    ripple: 0.03,
    expose: 0.75,
  },
}

/**
 * Helpers for the strings above; nothing is seeded, so a place looks the same on each run. TURN
 * doubles and rotates the coordinates between layers, which hides the grid of the noise. In ridge,
 * noise of .5 becomes a crest, and each layer is weighted by the one before, so valleys stay
 * smooth. In steps, a height of .5 falls to the terrace at .4, and only the last 18% of a step
 * climbs. The function trees looks at neighbouring cells too, because a cone can reach across the
 * border of its own cell.
 */
const NOISE = `
float hash(vec2 p){ p=fract(p*vec2(123.34,456.21)); p+=dot(p,p+45.32); return fract(p.x*p.y); }
float noise(vec2 p){ vec2 i=floor(p),f=fract(p); f=f*f*f*(f*(f*6.-15.)+10.); return mix(mix(hash(i),hash(i+vec2(1,0)),f.x),mix(hash(i+vec2(0,1)),hash(i+1.),f.x),f.y); }
const mat2 TURN=mat2(1.6,1.2,-1.2,1.6);
float fbm(vec2 p){ float s=0.,a=.5; for(int i=0;i<7;i++){ s+=a*noise(p); p=TURN*p; a*=.47; } return s; }
float ridge(vec2 p){ float s=0.,a=.5,w=1.; for(int i=0;i<9;i++){ float n=1.-abs(noise(p)*2.-1.); n*=n*w; w=clamp(n*1.7,0.,1.); s+=a*n; p=TURN*p; a*=.5; } return s; }
float steps(float h){ float k=h*5.; return (floor(k)+smoothstep(.82,1.,fract(k)))/5.; }
float trees(vec2 p, float cell, float tall){ vec2 i=floor(p/cell); float h=0.; for(int x=-1;x<2;x++) for(int y=-1;y<2;y++){ vec2 c=i+vec2(x,y); float r=hash(c); vec2 m=(c+.08+.84*vec2(r,hash(c+9.)))*cell; h=max(h,tall*(.45+.75*hash(c+5.))*(1.-length(p-m)/(cell*.62))); } return h; }
float blocks(vec2 p, float tall){ vec2 i=floor(p); float r=hash(i+3.7); return hash(i*1.3+.5)<.08?.03:(.5+tall*r*r*r+1.3*r)*(.45+1.1*noise(i*.23)); }
`

/**
 * GLSL does not turn integers into floats by itself, so each number is written with decimals:
 * [-0.5, 0.25, 1] becomes vec3(-0.5000,0.2500,1.0000).
 */
const vec = (list) => `vec3(${list.map((value) => Number(value).toFixed(4)).join(',')})`
/**
 * Turns a hex colour into linear light, in which the shader adds and mixes; main goes back with
 * the power 1/2.2 at the end. For example, #ffd9a0 gives about 1, .70 and .36.
 */
const rgb = (hex) => vec([1, 3, 5].map((at) => (Number.parseInt(hex.slice(at, at + 2), 16) / 255) ** 2.2))

/** `time` moves the water, the clouds and the camera. It goes from 0 to 1 in a video. */
export function placeShader(name, { time = 0, samples = 5, travel = [0, 0, 0] } = {}) {
  // An entry replaces whole fields of BASE. There is no default for sky, so each place must bring
  // its own pair of colours.
  const place = { ...BASE, ...PLACES[name] }
  // The eye and the point it looks at move by the same amount, so the camera slides without
  // turning. With travel [0.8, 0, 4] at time 0.5, both shift by 0.4 to the side and 2 forward.
  const eye = place.eye.map((value, i) => value + travel[i] * time)
  const look = place.look.map((value, i) => value + travel[i] * time)
  // Writes a plain number as a GLSL float. The value of samples does not pass through here, as it
  // also bounds an integer loop, so it must be a whole number.
  const number = (value) => value.toFixed(4)
  // The pasted functions must stand before their callers: land and sky, then hit from CITY or
  // LAND, then world, view and main. A ray that hits nothing gets the sky and the distance 60,
  // which view recognises as above 59. Where the water is nearer than the hit, view sends a
  // reflected ray through world once more. Clouds and waves use T only in sines and cosines, so
  // without travel time 1 looks like time 0 and a video can loop. Finally main averages the
  // samples, compresses bright tones and darkens the corners.
  return `#version 300 es
precision highp float; uniform vec2 size; out vec4 color; const float T=${number(time * 6.28319)}; const vec3 SUN=normalize(${vec(place.sun)});
${NOISE}
float land(vec2 p){ return ${place.land}; }
vec3 sky(vec3 r){ float y=max(r.y,0.); vec3 c=mix(${rgb(place.sky[0])},${rgb(place.sky[1])},pow(smoothstep(0.,.75,y),.6)); float s=max(dot(r,SUN),0.);
  c+=${rgb(place.glow)}*(.35*pow(s,9.)+.5*pow(s,90.)+6.*smoothstep(.9993,.9997,s))*${number(place.light)};
  if(y>.01){ vec2 q=r.xz/(y+.12)*1.1+vec2(.4*sin(T),.25*cos(T)); float f=smoothstep(.48,.85,fbm(q))*${number(place.clouds)}*smoothstep(0.,.15,y); c=mix(c,mix(${rgb(place.sky[0])}*1.25,vec3(1),.3)*(.35+.75*${number(Math.min(place.light, 1))})+${rgb(place.glow)}*.5*pow(s,4.),f*.75); }
  vec2 g=r.xy/max(r.z,.1)*170.; float st=hash(floor(g)); c+=${number(place.stars)}*step(.9965,st)*smoothstep(.45,0.,length(fract(g)-.5))*smoothstep(.06,.4,y)*(.4+2.*fract(st*913.)); return c; }
float marchLand(vec3 o, vec3 r, float far){ float t=.02,last=t; for(int i=0;i<260;i++){ vec3 p=o+r*t; float h=p.y-land(p.xz); if(h<.0012*t){ for(int k=0;k<7;k++){ float m=(last+t)*.5; vec3 q=o+r*m; if(q.y<land(q.xz)) t=m; else last=m; } return t; } last=t; t+=max(h*.33,.0025*t+.004); if(t>far||p.y>14.) break; } return -1.; }
${place.city ? CITY(place, number) : LAND(place)}
vec3 mistOver(vec3 c, vec3 r, float t){ float s=max(dot(r,SUN),0.); vec3 m=${rgb(place.sky[0])}*.92+${rgb(place.glow)}*.3*pow(s,5.)*${number(place.light)}; return mix(m,c,exp(-pow(t*${number(place.mist)}*2.2,1.35))); }
vec3 world(vec3 o, vec3 r, out float t){ vec3 c; t=hit(o,r,c); if(t<0.){ t=60.; return sky(r); } return mistOver(c,r,t); }
vec3 view(vec3 o, vec3 r){ float t; vec3 c=world(o,r,t); float w=r.y<0.?(${number(place.sea)}-o.y)/r.y:-1.;
  if(w>0.&&w<t||w>0.&&t>59.){ vec3 p=o+r*w; vec2 q=p.xz*vec2(1.6,3.4); vec2 m=vec2(cos(T),sin(T))*.5; float e=.05; float a=fbm(q+m),b=fbm(q+vec2(e,0)+m),d=fbm(q+vec2(0,e)+m); vec3 n=normalize(vec3((a-b)/e*${number(place.ripple * 2)},1.,(a-d)/e*${number(place.ripple * 4)})); vec3 f=reflect(r,n); f.y=abs(f.y)+.002; float far; vec3 m2=world(p+vec3(0,.01,0),f,far); float k=.08+.92*pow(1.-max(-r.y*.9,0.),5.); vec3 deep=${rgb(place.water ?? '#14313f')}*(.25+.75*${number(Math.min(place.light, 1))}); c=mistOver(mix(deep,m2,clamp(k,0.,1.)),r,w*.6); }
  return c; }
void main(){ vec3 o=${vec(eye)}, f=normalize(${vec(look)}-o), s=normalize(cross(vec3(0,1,0),f)), u=cross(f,s); vec3 sum=vec3(0);
  for(int i=0;i<${samples};i++){ vec2 j=vec2(fract(float(i)*.618+.1),fract(float(i)*.381+.3))-.5; vec2 q=(2.*(gl_FragCoord.xy+j)-size)/min(size.x,size.y*1.4); sum+=min(view(o,normalize(q.x*s+q.y*u+f*${number(place.zoom)})),vec3(3)); }
  vec3 c=sum/${samples}.*${number(place.expose)}; c=c*(2.51*c+.03)/(c*(2.43*c+.59)+.14); c=max(mix(vec3(dot(c,vec3(.3,.6,.1))),c,1.28),0.); vec2 v=gl_FragCoord.xy/size-.5; color=vec4(pow(clamp(c,0.,1.),vec3(1./2.2))*(1.-.45*dot(v,v)),1); }`
}

/**
 * Supplies hit for open country; a negative result means a miss and leaves c unset. The limit of
 * 58 must stay below the 60 that world gives to the sky. The normal comes from height differences
 * over a distance that grows with t, .022 at t = 10, so far ground does not flicker with detail.
 * Slopes that face the sun then march towards it, and the narrowest clearance sets a soft shadow:
 * .05 above the ground after a distance of 1 lets through 14*.05, or .7 of the light.
 */
const LAND = (place) => `
vec3 tint(vec3 p, vec3 n){ return ${place.tint}; }
float hit(vec3 o, vec3 r, out vec3 c){ float t=marchLand(o,r,58.); if(t<0.) return t; vec3 p=o+r*t; float e=.002*t+.002; vec3 n=normalize(vec3(land(p.xz-vec2(e,0))-land(p.xz+vec2(e,0)),2.*e,land(p.xz-vec2(0,e))-land(p.xz+vec2(0,e))));
  float d=max(dot(n,SUN),0.); if(d>0.){ float k=1.,x=.06; for(int i=0;i<26;i++){ vec3 q=p+SUN*x; float h=q.y-land(q.xz); k=min(k,14.*h/x); if(k<.01) break; x+=clamp(h,.05,.9); } d*=clamp(k,0.,1.); }
  c=tint(p,n)*(d*2.6*${place.light.toFixed(3)}*${rgb(place.glow)}+${rgb(place.sky[1])}*(.7+.5*n.y)*.9+${rgb(place.sky[0])}*.14); return t; }`

/** Each grid cell has one house, and a ray is traced from cell to cell. */
const CITY = (place, number) => `
float hit(vec3 o, vec3 r, out vec3 c){ float t=0.; vec3 iv=1./r;
  for(int i=0;i<130;i++){ vec3 p=o+r*(t+.0005); vec2 cell=floor(p.xz); vec2 side=((cell+step(0.,r.xz))-o.xz)*iv.xz; float out_=min(side.x,side.y); vec2 g=cell+.5; float tall=${place.city.replaceAll('p,', 'cell,').replaceAll('p.y', 'cell.y')}; float id=hash(cell+.7); vec2 half_=vec2(.32+.11*id,.32+.11*fract(id*7.)); vec3 lo=vec3(g.x-half_.x,-1.,g.y-half_.y), hi=vec3(g.x+half_.x,tall,g.y+half_.y); vec3 a=(lo-o)*iv,b=(hi-o)*iv,m=min(a,b),x=max(a,b); float near=max(m.x,max(m.y,m.z)),far=min(x.x,min(x.y,x.z));
    if(tall>.02&&near<far&&near>t-.001){ p=o+r*near; vec3 n=m.x>m.y&&m.x>m.z?vec3(-sign(r.x),0,0):m.y>m.z?vec3(0,1,0):vec3(0,0,-sign(r.z)); vec3 wall=mix(vec3(.30,.32,.38),vec3(.62,.52,.44),fract(id*13.))*(.5+.6*fract(id*29.)); float glass=0.; vec3 glow=vec3(0);
      if(n.y<.5){ float u=abs(n.x)>.5?p.z:p.x; vec2 q=vec2(u*(13.+6.*fract(id*5.)),p.y*(10.+5.*fract(id*3.))); vec2 w=floor(q); q=fract(q)-.5; float soft=smoothstep(9.,34.,near); float pane=mix(step(abs(q.x),.36)*step(abs(q.y),.3),.4,soft); glass=pane; float on=mix(step(1.-${number(place.lit)},hash(w+id*50.)),${number(place.lit)},soft); vec3 lamp=mix(vec3(1.,.62,.25),vec3(1.,.88,.66),hash(w+3.)); glow=lamp*pane*on*mix(.5+.9*hash(w*1.7),.6,soft); }
      float d=max(dot(n,SUN),0.); c=wall*(d*2.2*${number(place.light)}*${rgb(place.glow)}+(.35+.3*n.y+.25*clamp(p.y/3.,0.,1.))*(${rgb(place.sky[1])}+.35*${rgb(place.sky[0])})); vec3 f=reflect(r,n); f.y=abs(f.y); c=mix(c,sky(f)*.55+c*.2,glass*.7)+glow*${place.lit > 0.1 ? '1.3' : '.4'}; return near; }
    float floor_=r.y<0.?-o.y*iv.y:-1.; if(${place.sea < -1 ? 'floor_>0.&&floor_<out_' : 'false'}){ p=o+r*floor_; vec2 q=abs(fract(p.xz)-.5); float lane=smoothstep(.47,.5,max(q.x,q.y)); vec2 s=floor(p.xz*9.); c=vec3(.05,.055,.07)*(.4+${number(place.light)})+lane*${number(place.lit)}*(hash(s)>.5?vec3(1.,.75,.4):vec3(1.,.2,.1))*step(.55,hash(s+4.))*2.2; return floor_; }
    t=out_; if(t>58.||(r.y>0.&&o.y+r.y*t>9.)) break; }
  return -1.; }`
