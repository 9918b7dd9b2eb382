const words = (text: string) => text.trim().split(/\s+/);

/**
 * The names of all pictures in the two built-in orders. Names without a drawing are skipped. Players get
 * another order, by difficulty: `check.ts` writes it to the served configuration.
 */
export const orders = {
  v1: words(`
  pine sailboatFlag iceCream3 candle candle3 diamond shield3 abstractTriangleA abstractOrangeGeometric
  abstractPinkGeometric goldMedal3 tennisBall sailboat winterHat snail3 plant2 wineGlass bee
  geometricSquares triangles3 truck eyeGlasses coffin origamiHeart tangram geometricFlag noodleCup paperBoat
  paperAirplane3 shoe apple3 constructionCrane2 cheese tape bread hexagon maraca martini trumpet pieChart
  pig house3 blade saturn2 heartBalloons box tea paperAirplaneFlag signpost leaf coffeeBeans speechBubbles
  abstractGeometricCircles roboCat gemstone2 iceCream4 coffeeCarafe popsicle coffeeCup bowl geometricTarget
  plant3 sun corkscrew leaf2 cupcake2 sailboat2 upload figure abstractGeometricComposition lightning
  abstractFold shield4 catWithGlasses fish2 mapPin cube abstractRectangles fingerCap leaf3 penguin2 bird2
  shoppingBag camera wolfHead graduationCap rocket4 meditatingPerson filmCamera landscape cocktail2
  lightBulb abstractEyeJewel letterN2 abstractPastelShape toast colorfulGeometricTriangles battery award
  pieChart2 pen cherry microphone wave2 iceCream5 abstractLionMask cocktail1 bird3 house2 envelope maraca2
  toaster goldMedal abstractBook potionBottle abstractEyePyramid compassTarget shovel2 cat3 erlenmeyerFlask
  sprayBottle lollipop house abstractPlant abstractArrow foldedMap shield fox snail chessRook squirrel
  bearHead bullHeadHelmet shorts triangles hourglass2 crownCrest crossedSwords downloadPin flames
  abstractFace paperAirplane hourglass toiletPaper gemstone partyFlags turntable constructionCrane golfFlag
  shuriken dog abstractArt sundae armchair girlHead book candy thumbsUp rocket6 abstractBuilding triangles4
  beachScene christmasTree partyHat scrollParchment abstractWaves fireExtinguisher abstractSunriseSunset
  shark tentsTeepees cat2 megaphone leaves axe mythicalCatHead axe3 rocket iceCream knightHelmet rocket2
  archwayFigure cartoonHouse dolphin bowAndArrow chessKnight geometricCursor goldMedal2 triangles2 clover
  angularAbstract profileHead jaggedAbstract rocket3 apple2 dagger abstractPlantStar plant car hammer wave
  falcon kite sunsetWaves letterN house4 formalBust fish girlWithPearl chessKnight2 complexMosaic starfish
  jackOLantern bullHead wolf bear bird swimsuit rabbit axe2 trophyGoblet crown coffeeMug giraffe
  electricGuitar horse lightningBolt lion paperAirplane2 piano puzzle rabbit2 chessRook2 shield2 skate
  smokingPipe spade lantern necktie trident umbrella propeller arrowhead ballerina balloon cupcake carriage
  chessKnight3 chessKing cloudDownload cocktail compassStar cursor donkey adventurer iceCream2 jerrycan head
  mushroom paintroller priceTag beet saturn silhoutte squareStar telephone thermometer rooster videoCam
  watermelon alarmClock apple4 balloon2 boot broom cactus candle2 cat cowboyHat dress elephant giraffe2
  hairdryer heels kangaroo key flower mapleLeaf glove redMushroom oak octopus palmTree penguin tshirt shovel
  snail2 tableLamp teapot turtle upsideDownWineGlass person abstractSymmetricalFlower play
  abstractHeartFlower apple abstractComposition detectiveHead plant4 helmet banana dotMuncher flamingo ufo
  alien deskLamp
  `),
  v2: words(`
  pine sailboatFlag upsideDownWineGlass candle triangles alien iceCream3 candy goldMedal3 chessRook
  origamiHeart envelope bee smokingPipe mushroom propeller dog plant compassTarget thumbsUp house rocket3
  tennisBall bread chessKnight necktie spade plant3 candle2 bear candle3 speechBubbles knightHelmet cupcake2
  tangram rabbit watermelon banana leaf2 shield4 cupcake gemstone2 signpost award saturn coffin iceCream
  fish2 sprayBottle cursor shield abstractArrow golfFlag eyeGlasses letterN falcon book toaster pieChart
  foldedMap lollipop bird hammer abstractLionMask lightning rocket upload cat2 turtle videoCam
  meditatingPerson sun abstractPinkGeometric bowl noodleCup toiletPaper fox beachScene truck coffeeCarafe
  triangles2 plant2 erlenmeyerFlask arrowhead geometricFlag letterN2 skate paperAirplane heartBalloons
  jackOLantern abstractBook sunsetWaves partyHat triangles3 abstractPlant bullHead bird2 cube ufo
  catWithGlasses rocket2 girlHead house2 chessKnight3 paperAirplane3 compassStar diamond abstractFold
  trident dotMuncher mapPin adventurer shuriken paperAirplane2 tentsTeepees geometricSquares
  abstractOrangeGeometric rocket6 crown lightBulb penguin2 umbrella starfish battery shovel2 bowAndArrow
  abstractGeometricCircles snail lion potionBottle axe2 crossedSwords person scrollParchment corkscrew pen
  silhoutte shorts apple box axe3 bearHead abstractEyePyramid house3 lightningBolt fingerCap flames
  christmasTree flamingo telephone angularAbstract plant4 oak wolfHead trophyGoblet coffeeBeans winterHat
  shield2 chessRook2 iceCream2 redMushroom paperBoat cactus flower fireExtinguisher microphone
  paperAirplaneFlag profileHead dagger leaf balloon shield3 constructionCrane2 abstractPastelShape popsicle
  sundae play saturn2 shoe paintroller coffeeCup hourglass2 wave hexagon filmCamera detectiveHead
  abstractWaves carriage bullHeadHelmet goldMedal shovel abstractGeometricComposition pieChart2 puzzle axe
  camera gemstone key blade abstractTriangleA giraffe downloadPin shark mythicalCatHead cat tshirt car
  priceTag figure cheese leaf3 cat3 constructionCrane armchair wolf triangles4 squareStar cocktail2
  abstractArt jerrycan geometricCursor graduationCap cherry shoppingBag abstractSymmetricalFlower ballerina
  mapleLeaf electricGuitar tableLamp abstractHeartFlower swimsuit landscape chessKing alarmClock dress tea
  apple3 wineGlass kangaroo fish snail3 squirrel head rocket4 cowboyHat abstractEyeJewel glove thermometer
  toast colorfulGeometricTriangles snail2 horse maraca2 boot balloon2 abstractComposition octopus crownCrest
  complexMosaic clover elephant abstractPlantStar cloudDownload cartoonHouse trumpet donkey heels maraca
  deskLamp pig rooster tape partyFlags dolphin martini megaphone cocktail1 iceCream4 coffeeMug giraffe2
  teapot bird3 broom cocktail jaggedAbstract house4 piano leaves penguin wave2 roboCat archwayFigure
  geometricTarget hourglass hairdryer goldMedal2 abstractSunriseSunset palmTree lantern beet rabbit2
  sailboat apple4 abstractBuilding abstractFace girlWithPearl abstractRectangles kite iceCream5 apple2
  formalBust turntable helmet sailboat2 chessKnight2
  `),
};
