/**
 * Builds the ordered list of facet keys that may become filter sections. The names stand in one
 * string, which is split at whitespace and prefixed, so `gender` becomes `attributes.gender`,
 * while `productType` and `brand` go first without a prefix. `selectAlgoliaAttributeKeys` filters
 * this list and keeps its order, so moving a name moves its section. Names are looked up as
 * property keys, so spelling and case must match the facets exactly, and a name that matches none
 * gets no section. The trim is needed because the string begins and ends with a line break, which
 * would otherwise yield the bare key `attributes.`.
 */
const ATTRIBUTES = `
  gender refinementColor activity newSize size mensRefinementFootwearSize
  womensRefinementFootwearSize kidsRefinementFootwearSize footwearSize apparelSize ageGroup
  actionLength augerSize bagType barrelSize baseType bootType bottomsRise braType bulletStyle
  camoPattern casing chamberLength cleatType dressType clogType collection finish
  fishingLineType fishingType footwearStyle gloveType golfClubFlex gunMake gunModel handgunStyle
  hatType heelType hookSize jacketLength jacketType jeansFit jeansLength jigType league lensType
  linerType locatorType magnification neckline rodPower rodAction caseType shoeType technology
  rifleType position sport sandalType apparelfootwearStyle bathType team sockHeight sockType
  vendorCollection hiddenCollection action apparelShirtType bagShape baseballBatDropWeight
  barrelLength baseballBatWeight baseballGloveSizeHand baseballThrowingHand batCertification
  batMaterial batType bicycleFrameSize bikeSpecialty bikeType blindType boardStyle bottomsFit
  caliber clubLength conference cupSize displaySize drawLength drawWeight dressLength edgeGuard
  exterior faceMaskType fishingBaitType flavor flyType fragranceType frameMaterial frameShape
  gauge gloveSizeHand golfBallQuantity grain gripCircumference hairCare handDominance
  handRetrieve headType hockeyAgeGroup holsterMaterial holsterType hoodOption huntingSeason
  inseam insulation insulationType jeansStyle jewelryType kayakCapacity kayakType length
  lineLength lineTestWeight luggageType maneuverability mascot maxMagnification maxThrust
  minMagnification objectiveLens officiallyLicensed ounces packCapacity packUse paddleLength
  paddleSurface paddleType paddleWidth pajamaType pantType pistolType plasticType player
  poleMaterial preSpooled primaryLensColor pushCartModel releaseType reticle riderCapacity
  ringDiameter ringHeight rodLength ropeType runningType scent scopeSize scopeType season
  shaftHeight shaftLength shellLength shelterCapacity shirtFit shoeHeight shortLength shortType
  shotSize shotType shotWeight sightConfiguration skirtType sleepingBagLength sleeveLength
  snowPantType snowSuitType species stability standType underwearType states strollerAccessory
  strollerType supType supportLevel suspension sweaterType sweatpantType sweatshirtType
  swimCoverUpType swimFit tackleLength tackleSize tackleWeight tentSeason tentUse tentWeight
  tireSize velocity vestMaterial walletType tentSleepingCapacity eventStore handbagType width
  underwearPack sizeGrouping layerType
`;

/** The attributes that can have a filter section, in display order. */
export const FacetAttributeWhitelist: readonly string[] = [
  'productType',
  'brand',
  ...ATTRIBUTES.trim()
    .split(/\s+/)
    .map((name) => `attributes.${name}`),
];
