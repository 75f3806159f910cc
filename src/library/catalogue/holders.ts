// Part clips that hold one still thing: a picture, or another clip that they lend a name of its own.
// What they hold stands at their origin, unturned. The clip that places them mirrors, turns and stretches them.
import type { Symbols } from '../../engine/symbol';

/** The clips by what they hold. */
const HOLDERS: { readonly [held: string]: string } = {
  // The heroine
  _6: 'hairshape01', // side tuft of pinned-up hair, viewer's right
  _7: 'hairpin01', // hair clip with a flower
  _182_1: 'FDFDDDV_1 FDFDDDV', // small red flower
  _184: 'ggdfdwew_1 ggdfdwew', // round jewel of bow and dress
  Bitmap11: 'Symbol196', // pair of earrings as worn on the loose-hair head
  Tween58: 'Tween59', // head with combed-up hair and earrings
  _254: 'Tween7', // three-quarter view: face turned to the viewer's left with the near ear
  _144: 'gr_towel_cap2', // towel cap, back part: behind the head
  _140: 'gr_towel_cap1', // towel cap, front part: over the forehead
  _07: 'Symbol63 Symbol74 Symbol80 Symbol83', // eye, viewer's left, lids open, without pupil
  _08: 'Symbol64 Symbol75 Symbol81 Symbol84', // eye, viewer's left, lids half closed, without pupil
  _09: 'Symbol69 Symbol77 Symbol82 Symbol85', // eye, viewer's left, lids closed
  _010: 'Symbol208 Symbol208copyaqaw Symbol167 Symbol62 Symbol73 Symbol79 Symbol78', // pupil with iris and highlights
  _011: 'Symbol163 Symbol71 Symbol72', // lash arc over the eye, viewer's left
  _11: 'Babyhand01copy2_1 babyhand02copy2_1 Babyhand01copy babyhand02copy babyhand02copy2 Babyhand01copy2', // upper arm, viewer's right
  _2: 'Symbol174copy', // forearm, viewer's right
  _100: 'c_fingeXAXSA', // open hand, fingers spread, for the hurray
  Bitmap1AS: 'Tween28 Tween26 Tween25 Tween24 Symbol87', // empty hand with open fingers, raised against water
  _10: 'c_body_1 c_bodycopy2 c_body', // torso in the one-piece swimsuit, no arms and legs
  _9: 'swimdress2112 swimdress2112_1', // little skirt of the swimsuit over the hips
  _8: 'sleepingdress01neck', // frill of the swimsuit around neck and shoulders
  _143: 'gr_towel_hand_l gr_towel_hand_r', // bathrobe sleeve over the upper arm
  _145: 'gr_towel_hand_l2 gr_towel_hand_r2', // turned-up cuff of the bathrobe over the forearm
  _142: 'gr_towel_arm_l gr_towel_arm_r', // towel laid over the shoulder and upper arm
  _141: 'sleepingdress02', // front of the bathrobe of the figure that wraps the doll
  _180_1: 'sleepingdresspatric_1', // the ballet dress, empty, front view
  KK: 'Symbol195copy6 Symbol195copy6_1', // torso in the ballet dress with necklace, no head, arms and legs
  _265: 'swimdress01copy2', // ballet dress from behind
  _174: 'Symbol12', // frilled bath dress laid down
  Untitled1: 'fullbody', // standing in the frilled swimsuit, arms hanging
  Untitled2t5r: 'Symbol174', // standing in the frilled swimsuit, without arms and hands
  Untitled3: 'bodytamsy', // sitting in the tub in the frilled swimsuit
  Untitled5: 'Symbol67', // sitting in the tub in the frilled swimsuit
  Untitled4: 'Tween30 Tween29', // sitting in the tub in the plain swimsuit
  KLLJU: 'bodytamsycopy', // sitting in the tub in the plain swimsuit
  AS: 'Symbol5', // standing dried off in the plain swimsuit, arms hanging
  jipl: 'Symbol195copy', // standing in the bathrobe, arms hanging
  QW: 'Symbol5copy', // standing in the bathrobe, holding the folded second towel
  UJH: 'Symbol5copy2', // standing in the bathrobe, without arms
  ed: 'Symbol195', // standing in the bathrobe, holding the gift in her right arm; her left arm left out
  asd: 'Symbol195copy2', // standing in the ballet dress, arms hanging, barefoot
  rtr: 'Symbol195copy3', // standing in the ballet dress, lower arms left out
  tfytfy: 'Symbol195copy4', // standing in the ballet dress, one lower arm left out for the thinking hand
  gggggg: 'Symbol195copy5', // standing dressed up with necklace, barefoot
  sdftgh: 'Symbol195copy9', // standing dressed up with necklace, in her stockings
  gjkk: 'Symbol195copy10', // torso in the ballet dress with necklace and arms, without legs
  cf: 'Symbol195copy11', // standing dressed up with necklace, stockings and ballet shoes
  seat: 'Symbol206', // sitting on the stool in the ballet dress, hands in her lap
  HH: 'Symbol206copy', // sitting on the stool with the necklace, hands in her lap
  huj: 'Symbol206copy2', // sitting on the stool with the necklace, lower arms left out
  Bitmap1_1: 'SD', // frightened and crowned, jumping up: the whole heroine in motion

  Bitmap12: 'cxxcopy3', // thought of her: hair pinned up
  Bitmap33: 'cxxcopy4', // thought of her: hair let down
  Bitmap34: 'cxxcopy2', // thought of her: looking for letters

  // The heroine, turned
  _258: 'bclbodycopy', // neck and torso in her pink leotard
  _257: 'Baby34Dressgowncopy3 Baby34Dressgowncopy2', // empty ballet frock
  _266: 'c_bodycopy', // torso from behind, in her pink leotard
  _251: 'fdfdtte', // whirl of the pirouette
  Bitmap18: 'Symbol202', // thought of her tapping feet
  Bitmap19: 'Symbol203', // thought of the dance ribbon

  // The mom
  _205: 'bow01 bow01_1', // hair bow, levels 3 and 4
  _29: 'mom_neck01_1 momnesk mom_neck01', // neck with necklace
  _24: 'mh1copy4', // forearm of the near arm, viewer's left
  _212: 'mom_leg_03_1 mom_leg_04_1 mom_leg_04 mom_leg_03', // thigh
  fg: 'Symbol176copy3', // standing body, hands free
  ers: 'Symbol176copy4', // standing body without her raised arm, for the compliment
  W_02: 'Symbol261', // standing body without her greeting arm
  sdf: 'Symbol176copy5', // standing body without arms, for the photo
  tytrd: 'Symbol176copy2', // standing body without the arm that holds the bow
  reter: 'Symbol176copy', // standing body, holding the hair bow
  hfjug: 'Symbol176', // standing body, holding the sandwich plate
  R_011: 'Symbol262', // seated body, hands in her lap
  dfrder: 'Symbol175', // seated at the tub: skirt and legs
  dgrgr: 'Symbol175copy2', // seated at the tub: neck and torso without arms
  fdfr: 'Symbol175copy', // seated at the tub: apron with its belt
  hjk: 'Symbol175copy3', // braid
  v: 'Symbol175copy4', // thumb up, for her praise
  Bitmap21: 'Symbol204', // portrait for her thought bubble
  Bitmap1dfgdfg: 'Symbol258', // the sandwich plate for the thought bubble

  // The dog and the toys
  _158: 'doghead doghead_1', // dog: head, facing the viewer, without ears, eyes, nose and mouth
  _150: 'Dogear Dogear_1', // dog: ear
  ghn: 'Symbol207', // dog: seated body with collar, without head and ears
  erer: 'Symbol207copy', // dog: the same seated body in the dog dress
  gfh: 'Symbol209', // dog: body of the dog lying asleep, without head
  _159: 'dogbody dogbody_1', // dog: trunk of the standing dog, from the side, facing right, with collar
  _149: 'dogleg1 dogleg2 dogleg3 dogleg4 dogleg1_1 dogleg2_1 dogleg3_1 dogleg4_1', // dog: leg with paw
  _160: 'dogtail dogtail_1', // dog: tail, raised
  _161: 'papudresscopy', // dog dress with two blue patches, empty, as it hangs and is carried
  _162: 'hint0002', // dog bow: the two loops and tails
  _58: 'hint00008copy dollew doll_1', // the doll, whole, with its eyes
  _59: 'hthjy', // flying toy: upper wing
  _60: 'grw', // flying toy: lower wing
  _88: 'kgfbb', // wind-up frog: body with the face, side view, facing left, key on its back
  _87: 'ds dsvuy', // wind-up frog: paddle arm that turns full circles
  _89: 'gfnjpp', // wind-up frog: near hind leg, kicking to the right
  _90: 'dbpp', // wind-up frog: far hind leg, kicking to the right

  // The teacher
  _351: 'doc_head01', // head with hair and high bun
  _352: 'doc_nose', // nose
  _355: 'doc_01_hand_1 fdfdww1', // forearm
  Bitmap4_1: 'Symbol35', // piece that covers the joint of her bent elbow
  _359: 'doc_01_body', // neck and torso in a plum leotard with pearl wrap and sash
  _360: 'doc_01_hip', // hips with the wrap skirt
  leg__00: 'GFGFGR', // thigh, viewer's left
  _379: 'GRRT', // shin, viewer's left
  _380: 'FSWEWRR', // foot, viewer's left, turned out
  _376: 'CXCXFDF', // thigh, viewer's right, with the front fold of the skirt
  _377: 'TTRFTRT4', // shin, viewer's right
  _378: 'GFGFHR', // foot, viewer's right
  _356: 'doc_01_leg_01', // both legs standing, with ballet shoes and the lower part of the skirt
  Bitmap15: 'Symbol198', // thought of the teacher
  Bitmap16: 'Symbol199', // thought of Laila
  Bitmap17: 'Symbol200', // thought of Jasmine

  // The classmates
  _286: 'vinahairf', // Mia: front hair with daisies
  _288: 'vinaface', // Mia: face with freckles
  _292: 'vinahairb', // Mia: back hair, long waves
  _293: 'vinahip', // Mia: hips with the tutu
  _285: 'vinahand', // Mia: upper arm, hanging
  _291: 'vinahandcopy2 vinahandcopy', // Mia: upper arm, raised
  _284_: 'vinahand1 vinahand1copy', // Mia: forearm
  _303: 'girlhandcopy', // Mia: forearm, clapping
  _297: 'vinaleg2 vinaleg', // Mia: thigh in tights
  _296: 'vinaleg3', // Mia: shin in tights
  _294: 'vinashose1', // Mia: ballet shoe, left of the picture
  _295: 'vinashose', // Mia: ballet shoe, right of the picture
  _305: 'Symbol70', // Jasmine: front hair with curls over the forehead
  _310: 'jface01', // Jasmine: face
  _311: 'jbody', // Jasmine: body in the ballet dress with skirt
  _312: 'Tween20', // Jasmine: side piece behind body and back arm
  _309: 'jhand01 juhand', // Jasmine: upper arm
  _256: 'juhandcopy', // Jasmine: upper arm, raised forward
  _324: 'Symbol127', // Jasmine: forearm, clapping
  _325: 'Symbol126copy', // Jasmine: clapping hand of the back arm
  _326: 'Symbol126', // Jasmine: clapping hand of the front arm
  _315: 'leghhd1scopy', // Jasmine: thigh in tights
  _316: 'leghhd11copy', // Jasmine: shin in tights
  _317: 'leghhd1asdcopy leghhdsacopy', // Jasmine: foot in ballet shoe
  _306: 'j_lip', // Jasmine: closed lips, calm smile
  _323_: 'j_lip_d11 jmouth', // Jasmine and Laila: open happy mouth
  _327: 'lmngdxndggg', // Laila: one lock of the fringe
  _334: 'jbackhair', // Laila: back hair, long and straight
  ewerw: 'jface', // Laila: face
  _333: 'jbody_1', // Laila: torso in the ballet dress
  _332: 'jhand2 jhandcopy2 jhand', // Laila: arm from shoulder to wrist, hanging
  _345: 'jhandcopy3', // Laila: arm held across the chest
  _348: 'jhandcopy', // Laila: bent arm that holds a can
  _343: 'cdfr012 ree4', // Laila: upper arm
  _346: 'gfhry', // Laila: upper arm of the fall, near
  _344: 'Symbol76', // Laila: forearm, clapping
  _347: 'ghrrtrer fdfgrt', // Laila: forearm of the fall
  _307_laila: 'jhand_1', // Laila: hand
  _335: 'leghhd1s', // Laila: right thigh in tights
  LEG___0001: 'leghhd1sw', // Laila: left thigh in tights
  _336: 'leghhd1 leghhd11', // Laila: shin in tights
  _337: 'leghhd1asd leghhdsa', // Laila: foot in ballet shoe
  _349: 'jmouthcopy', // Laila: small open mouth for talking and sipping
  _17: 'eyedropshspe01', // tear that wells at the lower lid
  _268: 'dsdsfe', // drink can, lying
  Bitmap20: 'Symbol201', // Mia: portrait for the thought cloud
  Bitmap14: 'Symbol197', // Mia: second portrait, looking up

  // The bathroom
  _99: 'Symbol53', // water on skin: one small tall drop
  _42: 'DSDSFB dsbghfgh', // water: a burst where thrown water hits
  _169: 'Mc_Bubble1245_1 Mc_Bubble1245', // foam: one soap bubble
  _167: 'shampoosas shampoosadw Symbol28 Symbol29 shampoosa', // white lather or conditioner on her hair
  _168: 'High_light', // soft glow spot where the next drop goes
  S_12: 'Symbol189', // tub: a sheet of bath water that sways
  Bitmap10: 'meghyl', // bath water: right and largest piece of the surface
  Bitmap22: 'aaku', // bath water: middle piece of the surface
  Untitled1er: 'dsd', // bath water: left piece of the surface
  spree01: 'Symbol205', // overhead shower: fine spray at the top of the water
  _76: 'Symbol9', // hand shower: sideways stream, front picture
  _77: 'Symbol11', // hand shower: sideways stream, back picture
  Bitmap29: 'water041copy', // water on the heroine: wet shine and drops over her hair
  Bitmap31: 'w23', // wet hair: second still drop
  Bitmap32: 'w3', // wet hair: third still drop
  Bitmap27: 'Symbol220', // overhead shower: rose and wall pipe
  _83: 'Symbol13 Symbol36', // thought of the shower, on
  rtrttg: 'Symbol14', // thought of the shower, off
  _78: 'doorbellringing', // hand shower, seen from the side
  _79: 'DSDW', // hand shower: small round fitting of hose and holder
  _73: 'dfabyu', // wall decoration beside the hand shower: mixer tap
  _57: 'Symbol60', // the second towel, folded: lies with the doll and is rubbed on it
  rdttedr: 'hint00002', // her bathrobe as carried, held by the collar
  rdttr: 'mcd2', // her frilled bath dress as carried, held by the collar
  _69: 'hellokitybiscuit', // bar of soap
  _71: 'soapcase2', // soap dish, back half
  _70: 'soapcase1', // soap dish, front half
  _68: 'Symbol16', // bottle of shampoo or conditioner, cap closed
  dferet: 'conditioner1 conditioner1copy conditioner1copy2', // the same bottle with its cap open, to pour
  _72: 'Symbol7 hint00006', // bath sponge
  _171: 'sponge', // bath sponge with foam, as rubbed on her
  _130: 'candle01', // candle in a glass, with its wick
  _132: 'hint12', // magic star wand that lights the candle
  S_01: 'hint00009', // wrapped gift with a bow: second gift of level 1, gift of level 2
  tgert: 'patrick01copy3', // the first gift of level 1: tall box with a bow
  _111: 'lkyds', // first gift: the lid and its wrapping spring open
  B1__: 'Symbol157', // balloon without its letter, for the letter B
  B2__: 'dsdswdw', // plain balloon: for the letter A, the smiley and as the small balloon without letter
  'letter-a': 'texta11', // the letter A of a balloon that she thinks of
  fghgf: 'Symbol178', // balloon with the wrong letter O
  _107: 'Mc_Baloon11', // a heart

  // The bedroom
  A_0010: 'Symbol242', // bed and night stand
  _224: 'fdfdf fdfdf_1', // jewel box: raised lid with its lining
  _186: 'earringsASA earringsASA_1', // one earring
  ghfujhi: 'hint0008', // the pair of earrings as carried
  _181_1: 'necklace1 necklace1copy', // necklace as worn
  _225: 'comb_1 comb', // comb
  _196: 'combcopy', // comb that runs through her hair
  _217: 'cam_1 cam', // toy camera, front view
  _231: 'dollwep2p_1 dollwep2p', // music box: dancer
  r___00001: 'dsdewe_1', // sandwich piece
  fgry6: 'sleepingdresspatric', // her ballet frock, empty
  fghyty: 'Symbol155', // the dog's dress, empty
  _222: 'socks21 socks21_1', // one sock
  dfghjy: 'hint00013', // the pair of socks as carried
  dgdf: 'hint00014', // her pair of ballet shoes
  _197: 'pinkcolornailpaint_drag pinkcolornailpaint', // polish brush with its cap as handle
  hand___: 'Symbol224', // her hand, palm down, fingers spread, without nails
  A_001: 'Symbol229', // middle finger nail, bare
  A_002: 'Symbol228', // middle finger nail, pink
  A_003: 'Symbol232', // ring finger nail, bare
  A_004: 'Symbol231', // ring finger nail, pink
  A_005: 'Symbol235', // little finger nail, bare
  A_006: 'Symbol236', // little finger nail, pink
  A_007: 'Symbol240', // thumb finger nail, bare
  A_008: 'Symbol239', // thumb finger nail, pink
  Bitmap35: 'Symbol223', // bright highlight that pulses over an unpainted nail
  _201: 'dsdfsfswwr', // black motif for the thumb and middle nail: a bow

  // The ballet room
  _270: 'fdfdfge', // ribbon stick
  _269: 'FDFDFEH', // ribbon, a widening coil
  _396: 'Shadowcar', // shadow under the car
  _394: 'wheel', // car wheel
  _395: 'carbac', // car: far side, seat and windscreen, behind the heroine
  _397: 'carfrontcopy', // car: near side of the body, in front of the seat

  // Screens, bubbles, the hand cursor, and what all rooms share
  BT0play: 'Symbol156', // title screen: big play button
  b8: 'Symbol46', // level-up panel: round button, replay
  b9: 'Symbol47', // level-up panel: round button, home
  fullScreen1: 'MC_fullScreen1', // link bar: to full screen
  FullScreen2: 'MC_FullScreen2', // link bar: back from full screen
  _0127: 'mc_hand', // hand cursor: the tapping hand without its pointing finger
  _0128: 'mc_finger', // hand cursor: the pointing finger
  _0130: 'mc_wave_handcursor', // hand cursor: first tap wave
  _0129: 'mc_wave_2_handcursor', // hand cursor: second tap wave
  V_05: 'hintshapecopy', // thought cloud of levels 1, 2 and 4
  _402: 'hintshapecopy_1', // thought cloud of level 3
  _44: 'textbox', // empty speech bubble
  _20: 'Tween6 Tween22 Tween19 Tween18 Tween17 Tween16 Tween15 Tween13 Tween12 Tween11 Tween10 Tween9 Tween8 Symbol30 Symbol31 Symbol6 Symbol34 sh shadowbbbb shadow000', // soft floor shadow
  _113: 'Symbol19', // star burst: golden star
  _114: 'Symbol20 Symbol27', // star burst: pink star
  _115: 'Symbol22', // star burst: glint with four points
  _116: 'Symbol23', // star burst: teal star
  _117: 'Symbol24', // star burst: small heart
  _118: 'Symbol26', // star burst: dot of glitter
  _119: 'Tween3 Tween4', // star burst: soft glow
  _120: 'bcacga_1 bcacga', // gift: loop of the ribbon bow
  _121: 'bvxzvzs_1 bvxzvzs', // gift: tail of the ribbon bow
  _228: 'dwdwbox', // gift: box with lid, without ribbon
  _229: 'sdf_1', // gift: ribbon band round the box
  _233: 's1', // music note, single
  _234: 's2', // music note, double
  _230: 'gdgdew', // music box: faint glint that slides over the dancer
  _84: 'frtrg', // thought picture: the bathrobe on its hanger
  _202: 'dsdewe', // thought picture: top layer of the sandwich

  // Other clips: what is carried, held or thought of
  hellokitybiscuit: 'hint11', // the soap
  patrick01copy3: 'hint14', // the first gift
  crown: 'hint00008 Symbol10', // the crown
  mc_balloons_03copyzffyj: 'sadcxccopy2mbvjh', // balloon I
  Symbol60: 'hint00003', // the folded towel
  doll_2: 'Symbol8', // the doll
  frtrg: 'hint0003 Symbol154', // the robe
  comb_1: 'hint0007', // the comb
  necklace1: 'hint0009', // the necklace
  dsdewe_1: 'hint00010', // a sandwich
  fedfew: 'hint00011', // the hair bow
  cam_1: 'hint00012', // the camera
  sandwich: 'mc_dogdragobjestep3copy', // the plate of sandwiches
  sleepingdresspatric: 'Symbol111', // the ballet frock
  TVremotecopy: 'hint3', // the remote control
  mc_balloons_03copyFFGF: 'sadcxccopy', // a plain balloon
  ffw: 'mus', // the music player, silent
  mc_st01: 'fdw', // the soft stool
  Symbol91: 'Symbol65', // she is soaped
  cxxcopy6: 'Symbol152', // the doll is wrapped
  cxxcopy2: 'Symbol153', // she looks for a letter
  dfffd: 'dfdfwerbbf', // a balloon bursts
  Symbol177: 'sadcxccopy2dfgfd', // balloon O
  mc_balloons_03copydfg: 'sadcxccopy2hjkhj', // balloon A
  mc_balloons_03copydtfyu: 'sadcxccopy2ukhj', // balloon M
  mc_balloons_03copy: 'sadcxccopy2frdrtd', // balloon B
  gvgjio: 'sadcxccopy2cvghh', // balloon L
  mc_balloons_03copylkp: 'sadcxccopy2zsase', // balloon E
  mc_balloons_03copywqetui: 'sadcxccopy2eytui', // balloon F
  mc_balloons_03copyxcnm: 'sadcxccopy2llpo', // balloon R
  mc_balloons_03copyqryxxza: 'sadcxccopy2ovxssc', // balloon N
  Symbol31: 'Symbol32', // shadow
  Symbol32: 'Symbol33', // shadow
};

export const holders: Symbols = Object.fromEntries(
  Object.entries(HOLDERS).flatMap(([held, clips]) => clips.split(' ').map((clip) => [clip, { layers: [{ show: held }], frames: 1 }])),
);
