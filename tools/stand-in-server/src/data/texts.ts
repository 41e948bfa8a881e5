/** Texts of the records in the users' languages, as the server's translation table holds them. */
export const textsOfData: Record<string, Record<string, string>> = {
  fr: {
    Piece: 'Pièce',
    Pair: 'Paire',
    'Box of 50': 'Boîte de 50',
    Metre: 'Mètre',
    Litre: 'Litre',
    Centimetre: 'Centimètre',
    Kilogram: 'Kilogramme',
    Bicycles: 'Vélos',
    'Frames and forks': 'Cadres et fourches',
    Wheels: 'Roues',
    'Tyres and tubes': 'Pneus et chambres à air',
    Drivetrain: 'Transmission',
    Brakes: 'Freins',
    'Saddles and bars': 'Selles et guidons',
    Accessories: 'Accessoires',
    Workshop: 'Atelier',
    'Counting difference': 'Écart de comptage',
    Damaged: 'Endommagé',
    Lost: 'Perdu',
    Found: 'Retrouvé',
    Available: 'Disponible',
    'Partially available': 'Partiellement disponible',
    Missing: 'Manquant',
  },
};

/** Texts that the server lays over the app's own, by localization. */
export const appTexts: Record<string, Record<string, string>> = {
  en_GB: { Base_NoMoreItems: 'No more items.' },
  fr_FR: { Base_NoMoreItems: "Il n'y a plus d'éléments." },
};
