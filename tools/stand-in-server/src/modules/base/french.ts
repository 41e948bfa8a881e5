/*
 * Holds the French texts by their English originals, and builds those of the products. Fixed texts
 * stand in one table as they are, while product names are composed: productTexts takes the
 * finished records of products.ts and derives a French name for each from a table of base names.
 * products.ts calls it while it is still loading, so importing products.ts here would make a cycle
 * in which productNames may not be set yet.
 */
import type { Translations } from '../../database/recordReply.ts';

/**
 * Keys are the base names from products.ts, character for character, without the form that a
 * variant adds: "Tyre Terroir 700" also serves "Tyre Terroir 700, 28". A key that is the beginning
 * of another must stand after it, because productTexts takes the first that fits.
 */
const productNames: Translations = {
  'City bike Flâneur': 'Vélo de ville Flâneur',
  'Touring bike Randonneur': 'Vélo de randonnée Randonneur',
  'Tyre Terroir 700': 'Pneu Terroir 700',
  'Helmet Lumen': 'Casque Lumen',
  'Cargo bike Porteur': 'Vélo cargo Porteur',
  "Children's bike Petit Tour 20": 'Vélo enfant Petit Tour 20',
  'Steel frame 54 cm': 'Cadre acier 54 cm',
  'Steel frame 58 cm': 'Cadre acier 58 cm',
  'Steel fork 1 1/8"': 'Fourche acier 1 1/8"',
  'Front wheel 700C, dynamo hub': 'Roue avant 700C, moyeu dynamo',
  'Rear wheel 700C, 11 speeds': 'Roue arrière 700C, 11 vitesses',
  'Spokes 272 mm, stainless': 'Rayons 272 mm, inox',
  'Rim 700C, 32 holes': 'Jante 700C, 32 trous',
  'Inner tube 700 x 28/38, 48 mm valve': 'Chambre à air 700 x 28/38, valve 48 mm',
  'Rim tape 18 mm': 'Fond de jante 18 mm',
  'Chain 11 speeds, 118 links': 'Chaîne 11 vitesses, 118 maillons',
  'Cassette 11-34': 'Cassette 11-34',
  'Crankset 46/30, 172.5 mm': 'Pédalier 46/30, 172,5 mm',
  'Rear derailleur 11 speeds': 'Dérailleur arrière 11 vitesses',
  'Flat pedals Pavé': 'Pédales plates Pavé',
  'Bottom bracket, threaded 68 mm': 'Boîtier de pédalier fileté 68 mm',
  'Disc brake caliper': 'Étrier de frein à disque',
  'Brake pads, organic': 'Plaquettes de frein organiques',
  'Brake rotor 160 mm': 'Disque de frein 160 mm',
  'Brake cable set': 'Jeu de câbles de frein',
  'Leather saddle Promenade': 'Selle en cuir Promenade',
  'Saddle Sport, black': 'Selle Sport, noire',
  'Handlebar Randonneur 44 cm': 'Guidon Randonneur 44 cm',
  'Cork bar tape': 'Guidoline en liège',
  'Seat post 27.2 mm': 'Tige de selle 27,2 mm',
  'Brass bell': 'Sonnette en laiton',
  'Water bottle 600 ml': 'Gourde 600 ml',
  'Bottle cage, steel': 'Porte-bidon acier',
  'Front light Phare 70 lux': 'Feu avant Phare 70 lux',
  'Rear light Veilleuse': 'Feu arrière Veilleuse',
  'U-lock 230 mm': 'Antivol en U 230 mm',
  'Pannier Marché, 20 l': 'Sacoche Marché, 20 l',
  'Mudguard set 45 mm': 'Jeu de garde-boue 45 mm',
  'Bearing grease 100 g': 'Graisse à roulements 100 g',
  'Chain oil': 'Huile pour chaîne',
  'Frame paint, night blue': 'Peinture de cadre, bleu nuit',
  'Floor pump': 'Pompe à pied',
  'Electric assist kit, prototype': "Kit d'assistance électrique, prototype",
};

/** Products are shown as "[CODE] Name", and variants add their form to the name. */
export function productTexts(products: Array<{ name: string; fullName: string }>): Translations {
  const texts = products.map(({ name, fullName }) => {
    // The family is the known name that this one begins with. An unknown product is its own family
    // and keeps its English name, so a missing translation does no more than leave the text as it
    // was.
    const family = Object.keys(productNames).find((known) => name.startsWith(known)) ?? name;
    // Only the family part changes, and the rest is kept: "City bike Flâneur, S" becomes "Vélo de
    // ville Flâneur, S".
    const french = name.replace(family, productNames[family] ?? name);
    // Two entries for each product, as either text may be shown: "[FLANEUR-S] City bike Flâneur,
    // S" becomes "[FLANEUR-S] Vélo de ville Flâneur, S", with the code untouched.
    return { [name]: french, [fullName]: fullName.replace(name, french) };
  });
  // Merges the small tables into one; an empty list gives an empty table, and of equal names the
  // last wins.
  return Object.assign({}, ...texts);
}

/**
 * Each key repeats an English text in full, with its punctuation. Some of those texts are data of
 * this module: the units of company.ts, the categories, families and variant attributes of
 * products.ts, the procurement choices and the printing label. Whoever rewords one of them must
 * change the key here too. Product names are left out, since index.ts adds them from
 * productFrench.
 */
export const french: Translations = {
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
  'Finished products': 'Produits finis',
  Parts: 'Pièces détachées',
  'Frame size': 'Taille de cadre',
  Width: 'Largeur',
  Size: 'Taille',
  Buy: 'Acheter',
  Produce: 'Produire',
  'Buy and produce': 'Acheter et produire',
  'Product label': 'Étiquette produit',

  Status: 'Statut',
  From: 'Du',
  Today: "Aujourd'hui",
  Tomorrow: 'Demain',
  Mon: 'Lun',
  Tue: 'Mar',
  Wed: 'Mer',
  Thu: 'Jeu',
  Fri: 'Ven',

  'Request successful': 'Requête réussie',
  'Successfully created': 'Création réussie',
  'Successfully updated': 'Modification réussie',
  'Access error': "Erreur d'accès",
  'You are not authorized to access these records.':
    "Vous n'êtes pas autorisé à accéder à ces enregistrements.",
  'Concurrent update': 'Modification simultanée',
  'The record was changed by somebody else. Refresh it and try again.':
    "L'enregistrement a été modifié par quelqu'un d'autre. Actualisez-le et réessayez.",
  'The record was updated or deleted by another user. Refresh it and try again.':
    "L'enregistrement a été modifié ou supprimé par un autre utilisateur. Actualisez-le et réessayez.",
  'Record not found': 'Enregistrement introuvable',
  'The record no longer exists.': "L'enregistrement n'existe plus.",
  'This status is not possible now.': "Ce statut n'est pas possible actuellement.",
  'There is no printing template for this record.':
    "Il n'y a pas de modèle d'impression pour cet enregistrement.",
  'Choose a template first.': "Choisissez d'abord un modèle.",
  'added a comment': 'a ajouté un commentaire',
  'updated the record': "a modifié l'enregistrement",
};

/** Texts that the server lays over the app's own, by localization. */
export const appTexts: Record<string, Translations> = {
  en_GB: {
    Base_NoMoreItems: 'No more items.',
    Base_DateFormat: 'DD/MM/YYYY',
    Base_DateTimeFormat: 'DD/MM/YYYY HH:mm',
  },
  fr_FR: { Base_NoMoreItems: "Il n'y a plus d'éléments." },
};
