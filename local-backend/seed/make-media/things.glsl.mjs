/** Still lifes: solid shapes on a studio floor, lit by a soft sun. `O(distance, colour)` adds a shape. */
const SHAPES = `
float rnd(){ seed = seed*1664525u+1013904223u; uint w=((seed>>((seed>>28u)+4u))^seed)*277803737u; return float((w>>22u)^w)/4294967296.; }
mat2 rot(float a){ float c=cos(a),s=sin(a); return mat2(c,-s,s,c); }
float hash(vec2 p){ return fract(sin(dot(p,vec2(41.3,289.1)))*43758.5); }
float box(vec3 p, vec3 b, float r){ vec3 q=abs(p)-b+r; return length(max(q,0.))+min(max(q.x,max(q.y,q.z)),0.)-r; }
float cyl(vec3 p, float h, float r, float e){ vec2 q=vec2(length(p.xz)-r+e,abs(p.y)-h+e); return min(max(q.x,q.y),0.)+length(max(q,0.))-e; }
float cap(vec3 p, vec3 a, vec3 b, float r){ vec3 q=p-a,d=b-a; return length(q-d*clamp(dot(q,d)/dot(d,d),0.,1.))-r; }
float tor(vec3 p, float R, float r){ return length(vec2(length(p.xz)-R,p.y))-r; }
float ell(vec3 p, vec3 r){ float k=length(p/r); return k*(k-1.)/length(p/r/r); }
float smin(float a,float b,float k){ float h=max(k-abs(a-b),0.)/k; return min(a,b)-h*h*k*.25; }
float shell(vec3 p, float h, float r, float w){ return max(abs(cyl(p,h,r,.02))-w, p.y-h+.06); }
#define O(dist,colour) { float t_=dist; W=t_<d; if(W){ d=t_; K=colour; G=0.; E=vec3(0); } }
`

export const THINGS = {
  coffee: {
    sky: ['#ffe9d6', '#f3b890'],
    floor: '#b9794f',
    camera: [0.3, 3.1, 4.6, 0.3, 0.45, 0, 2.5],
    map: `
      vec3 q=p-vec3(0,.09,0); O(cyl(q,.05,1.35,.05),vec3(.93,.9,.86))
      q=p-vec3(0,.62,0); O(shell(q,.5,.78-.14*smoothstep(.3,-.5,q.y),.045),vec3(.95,.93,.9)) if(W) G=.12;
      O(cyl(p-vec3(0,.2,0),.06,.6,.03),vec3(.95,.93,.9))
      q=p-vec3(0,.86,0); float swirl=smoothstep(.1,-.1,sin(atan(q.z,q.x)*2.+length(q.xz)*9.)-.25+length(q.xz)); O(cyl(q,.03,.73,.01),mix(vec3(.2,.08,.03),vec3(.85,.62,.4),swirl))
      q=p-vec3(.92,.62,0); q.xy*=rot(1.57); O(length(vec2(length(q.xy)-.26,q.z))-.065,vec3(.95,.93,.9))
      for(int i=0;i<3;i++){ vec3 c=p-vec3(-1.75+.42*float(i),.1+.06*float(i),1.-.38*float(i)); c.xy*=rot(.16*float(i)); float chip=smoothstep(.5,.75,hash(floor(c.xz*9.))); O(cyl(c,.08,.48,.07),mix(vec3(.75,.45,.2),vec3(.22,.1,.05),chip)) }
      O(cap(p,vec3(1.35,.16,1.3),vec3(2.2,.13,.1),.035),vec3(.8)) O(ell(p-vec3(1.3,.16,1.42),vec3(.14,.05,.2)),vec3(.8))`,
  },
  noodles: {
    sky: ['#ffe6cf', '#e58b62'],
    floor: '#7d3b2a',
    camera: [0, 4.3, 3.2, 0, 0.4, 0.05, 2.35],
    map: `
      vec3 q=p-vec3(0,1.15,0); O(max(abs(length(q)-1.5)-.05,q.y+.12),vec3(.1,.2,.36)) if(W) G=.15;
      O(cyl(p-vec3(0,.06,0),.08,.6,.03),vec3(.1,.2,.36))
      O(cyl(p-vec3(0,.83,0),.05,1.38,.01),vec3(.72,.32,.1)) if(W) G=.1;
      for(int i=0;i<13;i++){ float f=float(i); vec3 c=p-vec3(.42*sin(f*2.4),.9+.035*sin(f*1.7),.42*cos(f*2.4)); c.y+=.05*sin(atan(c.z,c.x)*3.+f); O(tor(c,.28+.045*f*.6,.042)*.8,vec3(.96,.78,.42)) }
      for(int i=0;i<2;i++){ vec3 c=p-vec3(-.62+.62*float(i),1.02,.62+.12*float(i)); O(max(ell(c,vec3(.27,.2,.34)),c.y-.03),length(c.xz*vec2(1.,.85))<.15?vec3(1.,.5,.06):vec3(.97,.95,.9)) }
      for(int i=0;i<16;i++){ float f=float(i); vec3 c=p-vec3(.55+.42*sin(f*5.1),1.04+.03*sin(f),-.3+.42*cos(f*3.3)); c.xy*=rot(f); O(tor(c,.06,.022),vec3(.25,.62,.16)) }
      for(int i=0;i<3;i++){ vec3 c=p-vec3(.78,1.03+.07*float(i),.45-.2*float(i)); c.yz*=rot(.35); O(cyl(c,.035,.33,.03),mix(vec3(.86,.48,.38),vec3(.6,.22,.14),smoothstep(.2,.33,length(c.xz)))) }
      O(cap(p,vec3(-1.9,1.28,-.55),vec3(1.75,1.5,-1.25),.045),vec3(.35,.1,.07)) O(cap(p,vec3(-1.9,1.28,-.75),vec3(1.75,1.5,-1.42),.045),vec3(.35,.1,.07))`,
  },
  oranges: {
    sky: ['#e3f4ff', '#9fd3e8'],
    floor: '#5fa9b8',
    camera: [0, 2, 5, 0, 0.55, 0, 2.35],
    map: `
      O(box(p-vec3(0,.06,0),vec3(2.1,.07,1.25),.05),vec3(.82,.6,.38))
      for(int i=0;i<5;i++){ float f=float(i); vec3 c=p-vec3(-1.35+.72*f,.68+(i==2?.0:0.),-.35*cos(f*2.)); if(i==3) continue; O(length(c)-.53+.006*sin(c.x*60.)*sin(c.y*60.)*sin(c.z*60.),vec3(1.,.47,.03)) if(W) G=.07; O(cyl(c-vec3(0,.52,0),.05,.03,.01),vec3(.2,.35,.1)) vec3 l=c-vec3(.17,.58,0); l.xy*=rot(-.4); O(ell(l,vec3(.2,.02,.09)),vec3(.2,.55,.15)) }
      vec3 c=p-vec3(.75,.56,.78); c.yz*=rot(-.95); float a=atan(c.z,c.x),r=length(c.xz); vec3 s=r>.46?vec3(1.,.5,.05):r>.41?vec3(1.,.9,.7):abs(fract(a*10./6.283)-.5)>.455?vec3(1.,.85,.55):vec3(1.,.52,.06);
      O(max(length(c)-.52,c.y),c.y>-.02?s:vec3(1.,.45,.03))`,
  },
  cake: {
    sky: ['#ffe3ec', '#f6a5b8'],
    floor: '#e98aa2',
    camera: [0, 2.6, 5.2, 0, 1.05, 0, 2.5],
    map: `
      O(cyl(p-vec3(0,.12,0),.05,1.75,.04),vec3(.97)) O(cyl(p-vec3(0,.05,0),.06,.7,.03),vec3(.97))
      vec3 q=p-vec3(0,.68,0); float a=atan(q.z,q.x); O(cyl(q,.52,1.4,.09),abs(q.y)<.07?vec3(.85,.2,.25):vec3(.98,.88,.72))
      float drip=.2+.16*sin(a*9.)*sin(a*4.+1.); O(max(cyl(q-vec3(0,.1,0),.5,1.45,.1),-(q.y-.45+drip)),vec3(1.,.55,.65)) if(W) G=.08;
      q=p-vec3(0,1.55,0); O(cyl(q,.36,.85,.08),vec3(.99,.95,.9)) 
      for(int i=0;i<12;i++){ float f=float(i)*.5236; O(length(p-vec3(1.13*cos(f),1.3,1.13*sin(f)))-.13,(i%2==0)?vec3(.8,.05,.12):vec3(.99,.97,.94)) }
      for(int i=0;i<5;i++){ float f=float(i)*1.2566+.3; vec3 c=vec3(.5*cos(f),1.9,.5*sin(f)); float st=sin(p.y*30.+atan(p.z-c.z,p.x-c.x)*2.); O(cap(p,c,c+vec3(0,.5,0),.045),st>0.?vec3(.2,.6,.85):vec3(1)) O(ell(p-c-vec3(0,.68,0),vec3(.05,.12,.05)),vec3(1,.8,.3)) if(K==vec3(1,.8,.3)) E=vec3(6.,3.2,.9); }`,
  },
  balloons: {
    sky: ['#8fd0f5', '#e8f6ff'],
    floor: '#e8f6ff',
    camera: [0, 1.5, 7.5, 0, 2.5, 0, 2.9],
    map: `
      for(int i=0;i<9;i++){ float f=float(i); vec3 c=vec3(1.15*sin(f*2.4)*(.45+.07*f),2.5+.95*cos(f*1.9)+.12*f,.8*cos(f*2.4)); vec3 q=p-c; float k=1.+.18*q.y; vec3 col=i%5==0?vec3(.98,.3,.12):i%5==1?vec3(1.,.72,.15):i%5==2?vec3(.12,.5,.85):i%5==3?vec3(.95,.45,.62):vec3(.2,.7,.55); O(ell(q,vec3(.62*k,.76,.62*k))*.8,col) if(W) G=.14; O(cap(p,c-vec3(0,.76,0),c-vec3(0,.84,0),.05),col) O(cap(p,c-vec3(0,.8,0),vec3(0,-1.2,0),.008),vec3(.85)) }`,
  },
  gifts: {
    sky: ['#fff0e0', '#f2c9a0'],
    floor: '#d95a3a',
    camera: [0.4, 2.7, 5.4, 0, 0.75, 0, 2.7],
    map: `
      for(int i=0;i<4;i++){ vec3 s=i==0?vec3(.85,.65,.7):i==1?vec3(.6,.45,.55):i==2?vec3(.5,.5,.5):vec3(.42,.28,.42); vec3 c=p-(i==0?vec3(-.6,.65,-.4):i==1?vec3(1.05,.45,.1):i==2?vec3(-.5,1.8,-.4):vec3(-1.2,.28,1.05)); c.xz*=rot(.35*float(i)-.3); vec3 col=i==0?vec3(.12,.36,.42):i==1?vec3(.97,.78,.35):i==2?vec3(.96,.93,.88):vec3(.35,.6,.45); vec3 rb=i==1?vec3(.85,.2,.15):i==2?vec3(.98,.4,.15):vec3(1.,.85,.6);
        bool r=min(abs(c.x),abs(c.z))<.08; O(box(c,s+(r?.012:0.),.03),r?rb:col) vec3 b=c-vec3(0,s.y+.1,0); b.x=abs(b.x); b.xy*=rot(.5); O(length(vec2(length((b-vec3(.2,0,0)).xy*vec2(.8,1.4))-.13,b.z*.8))-.045,rb) }`,
  },
  trophy: {
    sky: ['#2b3a67', '#7b6aa8'],
    floor: '#3d3768',
    camera: [0, 2, 5.6, 0, 1.35, 0, 2.7],
    map: `
      O(box(p-vec3(0,.25,0),vec3(.62,.25,.62),.04),vec3(.1,.08,.1)) O(box(p-vec3(0,.28,.63),vec3(.36,.1,.02),.01),vec3(.95,.7,.25))
      float y=p.y, r=length(p.xz); float prof=y<.75?.42-.9*(y-.5):y<1.25?.12+.05*sin(y*14.):.14+.68*sqrt(clamp((y-1.25)/1.15,0.,1.)); vec3 gold=vec3(1.,.62,.15);
      float cup=max(max(r-prof,.5-y),y-2.4); cup=max(cup,-max(r-prof+.06,1.55-y)); O(cup*.55,gold) if(W) G=.65;
      vec3 h=p-vec3(0,1.85,0); h.x=abs(h.x)-.86; O(length(vec2(length(h.xy*vec2(1.,.8))-.33,h.z))-.055,gold) if(W) G=.65;
      for(int i=0;i<26;i++){ float f=float(i); vec3 c=p-vec3(3.2*sin(f*7.1),.04+2.8*fract(f*.37),1.8*cos(f*3.7)-.6); c.xy*=rot(f); c.yz*=rot(f*2.); O(box(c,vec3(.07,.004,.04),.002),i%3==0?vec3(1.,.4,.2):i%3==1?vec3(.3,.8,.9):vec3(1.,.85,.3)) }`,
  },
  'desk-morning': {
    sky: ['#fff1dc', '#ffd3a3'],
    floor: '#d9a878',
    camera: [-0.5, 2.7, 5.2, 0, 0.75, 0, 2.35],
    map: `
      O(box(p-vec3(0,.07,.35),vec3(1.25,.05,.82),.04),vec3(.8,.81,.84)) { vec3 k=p-vec3(0,.12,.25); vec2 g=fract(k.xz*vec2(6.,7.))-.5; O(max(box(k,vec3(1.02,.02,.4),.01),.42-max(0.,.84-max(abs(g.x),abs(g.y)))),vec3(.16,.17,.2)) }
      vec3 q=p-vec3(0,.98,-.72); q.yz*=rot(-.2); O(box(q,vec3(1.25,.86,.035),.05),vec3(.8,.81,.84)) vec2 u=q.xy/vec2(1.17,.78); vec3 s=mix(vec3(.98,.4,.16),vec3(.36,.2,.55),u.y*.5+.5); float bar=step(abs(fract(u.x*4.)-.5),.3)*step(u.y,-.55+.5*(u.x*.5+.5)+.25*hash(vec2(floor(u.x*4.)))); s=mix(s,vec3(1.,.93,.85),bar*step(-.7,u.y)); O(box(q-vec3(0,0,.03),vec3(1.17,.78,.012),.01),s) if(K==s) E=pow(s,vec3(2.2))*.8;
      q=p-vec3(1.95,.42,.55); O(shell(q,.42,.34,.035),vec3(.95,.35,.16)) O(cyl(q-vec3(0,.2,0),.02,.32,.01),vec3(.24,.1,.05)) vec3 h=q-vec3(.4,0,0); O(length(vec2(length(h.xy)-.18,h.z))-.045,vec3(.95,.35,.16))
      q=p-vec3(-2.05,.34,-.2); O(cyl(q,.34,.36-.12*smoothstep(.3,-.4,q.y),.03),vec3(.95,.93,.9)) for(int i=0;i<9;i++){ float f=float(i); vec3 l=q-vec3(0,.3,0); l.xz*=rot(f*2.4); l.xy*=rot(-.5-.09*f); O(ell(l-vec3(0,.55,0),vec3(.13,.5,.035))*.8,vec3(.12,.45+.03*f,.25)) }
      q=p-vec3(-1.95,.06,1.25); q.xz*=rot(.3); O(box(q,vec3(.5,.05,.62),.02),q.y>.03?vec3(.13,.25,.45):vec3(.95)) O(cap(p,vec3(-1.5,.16,1.7),vec3(-2.1,.16,.85),.035),vec3(1.,.75,.2))`,
  },
  books: {
    sky: ['#fdf3e4', '#d7e3d3'],
    floor: '#6f9a87',
    camera: [0.2, 2.2, 5.2, 0, 1, 0, 2.15],
    map: `
      for(int i=0;i<6;i++){ float f=float(i); vec3 q=p-vec3(.09*sin(f*3.),.19+.36*f,0); q.xz*=rot(.2*sin(f*2.3)-.35); vec3 s=vec3(1.15-.05*f,.17,.82-.03*f); vec3 col=i==0?vec3(.13,.22,.38):i==1?vec3(.9,.34,.16):i==2?vec3(.95,.76,.36):i==3?vec3(.24,.5,.45):i==4?vec3(.72,.2,.26):vec3(.9,.86,.78); float cover=max(box(q,s,.03),-box(q-vec3(.1,0,.1),s-vec3(0.,.03,0.),.01)); O(cover,col) O(box(q-vec3(.0,0,-.02),s-vec3(.06,.03,.05),.01),vec3(.96,.93,.86)*(.9+.1*sin(q.y*220.))) }
      vec3 a=p-vec3(.05,2.49,0); O(length(a*vec3(1.,1.1,1.))-.4+.07*exp(-9.*length(a.xz)),vec3(.82,.1,.1)) if(W) G=.1; O(cap(a,vec3(0,.3,0),vec3(.05,.52,0),.025),vec3(.3,.18,.1)) vec3 l=a-vec3(.2,.5,0); l.xy*=rot(-.5); O(ell(l,vec3(.18,.025,.08)),vec3(.3,.6,.2))`,
  },
  plants: {
    sky: ['#f4f7ee', '#cfe0c8'],
    floor: '#e9dfcd',
    camera: [0, 2.2, 7, 0, 1.7, 0, 2.9],
    map: `
      for(int k=0;k<3;k++){ float fk=float(k); vec3 b=k==0?vec3(-.95,0,0):k==1?vec3(.85,0,-.5):vec3(.35,0,1.15); float s=k==0?1.:k==1?1.3:.6; vec3 q=(p-b)/s; vec3 pot=k==0?vec3(.85,.42,.26):k==1?vec3(.94,.92,.88):vec3(.18,.32,.4); O((cyl(q-vec3(0,.4,0),.4,.44+.14*(q.y-.4),.03))*s*.85,pot) O(cyl(q-vec3(0,.76,0),.03,.42,.01)*s,vec3(.2,.12,.08))
        if(length(q-vec3(0,1.6,0))<1.65) for(int i=0;i<13;i++){ float f=float(i); vec3 l=q-vec3(0,.75,0); l.xz*=rot(f*2.4); l.xy*=rot(-.12-.085*f); float bend=.22*l.y*l.y; l.x-=bend*.4; float w=k==0?.2:k==1?.13:.17; O(ell(l-vec3(0,.78,0),vec3(w,.72,.028))*.7*s,mix(vec3(.07,.34,.17),vec3(.36,.62,.25),.5+.5*sin(f*1.7+fk)+(abs(l.x)<.012?.4:0.))) } }`,
  },
  workshop: {
    sky: ['#f5efe6', '#e7dccb'],
    floor: '#d7c3a5',
    camera: [0.3, 1.9, 5.6, 0, 1.45, 0, 2.35],
    map: `
      O(box(p-vec3(0,1.8,-1.3),vec3(3.2,1.6,.06),.04),vec3(.96,.96,.95)) vec2 c=floor((p.xy-vec2(0,.1))*vec2(1.55,1.7)); c=clamp(c,vec2(-4,1),vec2(3,4)); vec3 q=vec3((p.xy-vec2(0,.1))-(c+.5)/vec2(1.55,1.7),p.z+1.21); float h=hash(c); q.xy*=rot(.25*(h-.5)); q.z-=.12*max(0.,.1-q.y)*max(0.,.1-q.y)+.01; vec3 col=h<.25?vec3(1.,.82,.25):h<.5?vec3(1.,.5,.32):h<.75?vec3(.45,.78,.72):vec3(.95,.62,.75); col*=1.-.55*step(abs(fract(q.y*14.)-.5),.12)*step(abs(q.x),.15+.05*h)*step(abs(q.y),.14); if(hash(c+7.)>.2) O(box(q,vec3(.24,.24,.008),.004)*.7,col)
      q=p-vec3(-1.6,.4,.6); O(shell(q,.4,.34,.03),vec3(.15,.3,.42)) for(int i=0;i<7;i++){ float f=float(i); vec3 t=vec3(.3*sin(f*2.4),1.3+.2*sin(f*5.),.3*cos(f*2.4)); O(cap(q,vec3(0,-.3,0),t-vec3(0,.3,0),.04),i%4==0?vec3(.95,.35,.15):i%4==1?vec3(1.,.78,.2):i%4==2?vec3(.2,.55,.75):vec3(.35,.65,.4)) }
      q=p-vec3(1.5,.09,.8); q.xz*=rot(.4); O(box(q,vec3(.85,.08,.6),.02),q.y>.05?vec3(.95,.38,.18):vec3(.97))`,
  },
  'chart-growth': {
    sky: ['#eef2ff', '#b9c6f2'],
    floor: '#8c9be0',
    camera: [2.2, 2.8, 6, 0.1, 1.15, 0, 2.2],
    map: `
      for(int i=0;i<6;i++){ float f=float(i); float h=(.3+.07*f*f+.14*f)*RISE+.02; vec3 col=mix(vec3(.35,.38,.85),vec3(1.,.38,.14),f/5.); O(box(p-vec3(-2.+.8*f,h*.55,0),vec3(.29,h*.55,.29),.05),col) if(W) G=.06; }
      for(int i=0;i<5;i++){ float f=float(i); vec3 a=vec3(-2.+.8*f,(.3+.07*f*f+.14*f)*RISE*1.1+.5,0), b=vec3(-1.2+.8*f,(.3+.07*(f+1.)*(f+1.)+.14*(f+1.))*RISE*1.1+.5,0); O(cap(p,a,b,.04),vec3(1.)) O(length(p-b)-.11,vec3(1.,.8,.3)) }`,
  },
  rocket: {
    sky: ['#2a2f6b', '#f49a78'],
    floor: '#f7c3a8',
    camera: [0, 1.2, 8, 0, 2.6, 0, 2.5],
    map: `
      vec3 q=p-vec3(0,3.1,0); q.xy*=rot(.12); float y=q.y; float r=.58*sqrt(max(0.,1.-pow(abs(y/1.75+.12),2.3))); vec3 body=y>.95?vec3(.95,.3,.12):y<-1.05?vec3(.25,.28,.4):vec3(.96,.95,.93); O(max(length(q.xz)-r,-1.35-y)*.55,body) if(W) G=.1;
      vec3 w=q-vec3(0,.35,.5); O(length(vec2(length(w.xy)-.22,w.z))-.05,vec3(.25,.28,.4)) O(ell(w,vec3(.22,.22,.08)),vec3(.4,.75,.95)) 
      for(int i=0;i<3;i++){ vec3 f=q; f.xz*=rot(2.094*float(i)+.5); f-=vec3(.62,-1.05-.35*(f.x-.6),0); O(box(f,vec3(.34,.42-.35*clamp(f.x+.3,0.,1.),.045),.03)*.8,vec3(.95,.3,.12)) }
      vec3 e=q-vec3(0,-1.75,0); O(ell(e,vec3(.26,.62,.26)),vec3(1,.7,.2)) if(K==vec3(1,.7,.2)) E=vec3(5.,2.,.4);
      float s=9.; for(int i=0;i<16;i++){ float f=float(i); s=smin(s,length(p-vec3((.3+.17*f)*sin(f*2.4),.15+.12*sin(f*3.),(.25+.12*f)*cos(f*2.4)))-.42-.2*fract(f*.618),.35); } O(s,vec3(.98,.93,.9))`,
  },
  padlock: {
    sky: ['#dff5ef', '#7fc8b8'],
    floor: '#3c9484',
    camera: [0.9, 1.9, 5.4, 0, 1.15, 0, 2.7],
    map: `
      O(box(p-vec3(0,.78,0),vec3(1.05,.78,.42),.16),vec3(1.,.62,.14)) if(W) G=.2;
      vec3 q=p-vec3(0,1.62,0); float arc=length(vec2(length(vec2(q.x,max(q.y-.25,0.)))-.66,q.z))-.14; O(max(arc,-q.y-.2),vec3(.82,.85,.88)) if(W) G=.5;
      q=p-vec3(0,.85,.4); O(min(cyl(q.xzy,.05,.17,.02),box(q-vec3(0,-.22,0),vec3(.07,.22,.05),.02)),vec3(.15,.12,.1))
      q=p-vec3(1.7,.1,1.2); q.xz*=rot(-.6); O(tor(q,.28,.07),vec3(.82,.85,.88)) if(W) G=.4; O(cap(q,vec3(-.3,0,0),vec3(-1.25,0,0),.07),vec3(.82,.85,.88)) O(box(q-vec3(-1.05,0,.14),vec3(.05,.05,.13),.01),vec3(.82,.85,.88)) O(box(q-vec3(-1.22,0,.17),vec3(.05,.05,.17),.01),vec3(.82,.85,.88))`,
  },
  servers: {
    sky: ['#10233f', '#27527e'],
    floor: '#12243f',
    camera: [1.2, 1.7, 6, 0, 1.45, -0.6, 2.2],
    map: `
      float row=clamp(round(p.x/1.7),-2.,2.); vec3 q=p-vec3(row*1.7,1.6,-.8-.25*abs(row)); O(box(q,vec3(.74,1.6,.7),.04),vec3(.09,.11,.16)) if(W) G=.2;
      float u=floor(q.y*5.2); vec3 s=vec3(q.x,q.y-(u+.5)/5.2,q.z-.7); O(max(box(s,vec3(.66,.078,.02),.01),abs(q.y)-1.5),vec3(.17,.2,.28)) 
      float c=floor(s.x*16.); vec2 g=vec2(s.x-(c+.5)/16.,s.y); float on=hash(vec2(c+row*31.,u)); vec3 led=on>.82?vec3(1,.4,.11):on>.45?vec3(.1,.85,1.):vec3(.2,1.,.5); O(max(length(vec3(g,s.z-.025))-.014,max(abs(q.y)-1.5,abs(s.x)-.4)),led) if(K==led) E=led*(on>.25?7.:.3);`,
  },
  dumbbells: {
    sky: ['#fff2e3', '#ffd1ae'],
    floor: '#3f8f9c',
    camera: [0.3, 2.2, 5.2, 0, 0.55, 0, 2.35],
    map: `
      O(box(p-vec3(0,.04,.1),vec3(2.6,.05,1.35),.04),vec3(.96,.46,.25))
      for(int i=0;i<2;i++){ vec3 q=p-vec3(-.75+.55*float(i),.47,-.15+.85*float(i)); q.xz*=rot(.35-.5*float(i)); O(cap(q,vec3(-.6,0,0),vec3(.6,0,0),.08),vec3(.85)) if(W) G=.4; float x=abs(q.x); vec3 w=vec3(x-.72,q.yz); float hex=max(abs(w.z)*.866+abs(w.y)*.5,abs(w.y)); O(max(hex-.36,abs(w.x)-.22)-.03,vec3(.14,.2,.3)) }
      vec3 b=p-vec3(1.45,.75,-.25); O(cyl(b,.68,.31,.1),b.y<.15?vec3(.3,.75,.85):vec3(.8,.93,.96)) if(W) G=.15; O(cyl(b-vec3(0,.78,0),.12,.2,.04),vec3(.14,.2,.3))
      b=p-vec3(.75,.16,1.); O(box(b,vec3(.42,.1,.3),.09),vec3(.97,.95,.9))`,
  },
  parcels: {
    sky: ['#eef5f8', '#bcd7e4'],
    floor: '#7ba7bb',
    camera: [0.8, 2.3, 6, 0, 1, 0, 2.7],
    map: `
      for(int i=0;i<6;i++){ vec3 s=i==0?vec3(.95,.6,.7):i==1?vec3(.65,.65,.6):i==2?vec3(.7,.42,.55):i==3?vec3(.45,.4,.4):i==4?vec3(.4,.28,.4):vec3(.5,.35,.4); vec3 c=i==0?vec3(-.9,.6,0):i==1?vec3(.85,.65,-.2):i==2?vec3(-.75,1.62,0):i==3?vec3(.8,1.7,-.2):i==4?vec3(-.7,2.32,.05):vec3(.4,.35,1.25); vec3 q=p-c; q.xz*=rot(.22*sin(float(i)*4.)); bool tape=abs(q.z)<.09; bool label=q.z>s.z-.02&&abs(q.x-.2)<.2&&abs(q.y)<.14; vec3 col=mix(vec3(.78,.56,.34),vec3(.68,.47,.28),fract(float(i)*.37)); O(box(q,s,.025),label?(fract(q.x*26.)>.5&&q.y<0.?vec3(.15):vec3(.97)):tape?vec3(.98,.42,.16):col) }`,
  },
  lanterns: {
    sky: ['#16142e', '#43285a'],
    floor: '#4a2f63',
    sun: 0.12,
    camera: [0, 1.6, 6.4, 0, 2, 0, 2.2],
    map: `
      for(int i=0;i<13;i++){ float f=float(i); vec3 c=vec3(-3.7+.62*f,2.35+.75*sin(f*2.1)+.25*cos(f),-1.4+1.5*sin(f*1.3)); vec3 q=p-c; float rib=.02*cos(atan(q.z,q.x)*12.); vec3 col=i%4==0?vec3(1.,.24,.1):i%4==1?vec3(1.,.58,.15):i%4==2?vec3(.98,.35,.42):vec3(1.,.75,.35); O((ell(q,vec3(.42,.34,.42))-rib)*.8,col) if(K==col) E=pow(col,vec3(2.2))*(.8+.9*smoothstep(.3,-.3,q.y)); O(cyl(q-vec3(0,.34,0),.04,.14,.01),vec3(.2,.1,.05)) O(cyl(q-vec3(0,-.34,0),.04,.14,.01),vec3(.2,.1,.05)) O(cap(p,c-vec3(0,.36,0),c-vec3(0,.7,0),.018),vec3(1.,.7,.2)) O(cap(p,c+vec3(0,.36,0),c+vec3(0,4.,0),.006),vec3(.3,.2,.2)) }`,
  },
}

const raw = (hex) =>
  `vec3(${[1, 3, 5].map((at) => (Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3)).join(',')})`
const rgb = (hex) => {
  const part = (at) => (Number.parseInt(hex.slice(at, at + 2), 16) / 255) ** 2.2
  return `vec3(${[1, 3, 5].map((at) => part(at).toFixed(3)).join(',')})`
}

export function thingShader(name, { rise = 1, samples = 26 } = {}) {
  const { sky, floor, camera, map, sun = 1 } = THINGS[name]
  const [x, y, z, tx, ty, tz, zoom] = camera.map((value) => value.toFixed(3))
  return `#version 300 es
precision highp float; uniform vec2 size; out vec4 color; uint seed; vec3 K,E; float G; bool W;
#define RISE ${rise.toFixed(4)}
${SHAPES}
float map(vec3 p){ float d=p.y; K=${raw(floor)}; G=0.; E=vec3(0); if(p.y>6.) return d;
  ${map}
  return d; }
vec3 sky(vec3 r){ return mix(${rgb(sky[1])},${rgb(sky[0])},smoothstep(-.15,.6,r.y)); }
float march(vec3 o, vec3 r, float far){ float t=.01; for(int i=0;i<110;i++){ float d=map(o+r*t); if(d<.0012*t+.0006) return t; t+=d*.92; if(t>far) break; } return -1.; }
vec3 normal(vec3 p){ vec2 e=vec2(.0015,-.0015); return normalize(e.xyy*map(p+e.xyy)+e.yyx*map(p+e.yyx)+e.yxy*map(p+e.yxy)+e.xxx*map(p+e.xxx)); }
vec3 ball(){ float z=rnd()*2.-1.,a=rnd()*6.2832; return vec3(sqrt(1.-z*z)*vec2(cos(a),sin(a)),z); }
vec3 light(vec3 o, vec3 r){ vec3 sum=vec3(0),left=vec3(1);
  for(int b=0;b<3;b++){ float t=march(o,r,22.); if(t<0.){ sum+=left*(sky(r)*(b==0?1.:1.2)+(b==0?0.:${(sun * 1.6).toFixed(2)}*smoothstep(.75,.95,dot(r,normalize(vec3(-.5,.8,.6)))))); break; }
    vec3 p=o+r*t; map(p); vec3 k=pow(K,vec3(2.2)),e=E; float g=G; vec3 n=normal(p);
    if(b==0&&p.y<.004){ float f=smoothstep(2.5,9.,length(p.xz)); if(rnd()<f){ sum+=left*sky(r); break; } }
    sum+=left*e; o=p+n*.004; vec3 l=normalize(vec3(-.55,1.,.6)+.16*ball()); float c=dot(n,l);
    if(g>0.&&rnd()<g){ r=normalize(reflect(r,n)+.06*ball()); if(g>.5) left*=k*.5+.5*k; continue; }
    if(c>0.&&march(o,l,9.)<0.) sum+=left*k*c*vec3(1.75,1.55,1.3)*${sun.toFixed(2)};
    left*=k; r=normalize(n+ball()*.999); }
  return sum; }
void main(){ seed=uint(gl_FragCoord.x)*1973u+uint(gl_FragCoord.y)*9277u+26699u; for(int i=0;i<4;i++) rnd();
  vec3 o=vec3(${x},${y},${z}), at=vec3(${tx},${ty},${tz}), f=normalize(at-o), s=normalize(cross(f,vec3(0,1,0))), u=cross(s,f); float far=length(at-o);
  vec3 sum=vec3(0);
  for(int i=0;i<${samples};i++){ vec2 q=(2.*(gl_FragCoord.xy+vec2(rnd(),rnd())-.5)-size)/min(size.x,size.y); vec3 r=normalize(q.x*s+q.y*u+f*${zoom}); vec3 lens=.025*(s*(rnd()-.5)+u*(rnd()-.5)); vec3 aim=o+r*far/dot(r,f); sum+=min(light(o+lens,normalize(aim-o-lens)),vec3(4)); }
  vec3 c=sum/${samples.toFixed(1)}; c=c*(2.51*c+.03)/(c*(2.43*c+.59)+.14); vec2 v=gl_FragCoord.xy/size-.5; color=vec4(pow(clamp(c,0.,1.),vec3(1./2.2))*(1.-.3*dot(v,v)),1); }`
}
