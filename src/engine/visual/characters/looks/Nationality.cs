/*
 * Names the nationalities a person can have; NationalityData derives the texts it recognises from
 * these names at run time.
 */
namespace Assets.Character;

/// <summary>
/// Renaming a member changes the text that is recognised for it. A name whose text has blanks or
/// hyphens also needs an entry in spelledOut, as NorthernIrish has with "Northern Irish"; a
/// one-word name such as Irish needs none.
/// </summary>
public enum Nationality
{
    /// <summary>
    /// The result for a text that matches no member. Counting goes on from -1, so English is 0 and
    /// Irish 1, and a name inserted in the middle shifts the values of those after it.
    /// </summary>
    Unknown = -1,
    English, Irish, Finnish, Senegal, Spanish, Italian, German, French, Dutch, Portuguese, Russian, Scottish, Turkish, Greek,
    Belgian, Swiss, Austrian, Ukrainian, Romanian, Croatian, Polish, Czech, Serbian, Danish, Swedish, Norwegian, American,
    Mexican, Brazilian, Argentinian, Colombian, Chilean, Uruguayan, Japanese, Korean, Chinese, Australian, Egyptian, Qatari,
    Ivorian, Ghanaian, NorthernIrish, Welsh, Icelandic, CentralAfrican, Jamaican, Guyanese, Gibraltar, Algerian, Nigerian,
    Kittian, Trinidadian, Canadian, Barbadians, Antiguan, NewZealander, Martinique, Bulgarian, Macedonian, Slovenian, Eritrea,
    Cameroonian, Armenian, Moroccan, Surinamese, Peruvian, GuineaBissau, Slovak, Hungarian, Senegalese, Togolese, Tunisian,
    Bosnian, SierraLeonean, Estonian, Paraguayan, Curaçaoan, Montenegran, CapeVerdean, Guadeloupe, Angolan, Comoros, Georgian,
    Beninese, Belarusian, Zambian, Malian, Congolese, Lithuanian, Salvadoran, PuertoRican, Iranian, Venezuelan, Israeli,
    NorthKorean, Albanian, Rwandan, Ecuadorian, CostaRican, PalestinianTerritory, Kenyan, Haitian, Azerbaijani, Cypriot,
    Guinean, Iraqi, Dominican, Mauritian, Burkinabe, Moldovian, EquatorialGuinean, Panamanian, Uzbekistani, Latvian, Bolivian,
    Montserratian, SouthAfrican, Liberian, Honduran, FrenchGuiana, Mauritania, Jersey, Gambian, Ethiopean, Syrian, Philippines,
    Gabonese, Nigerien, Madagascan, Luxembourger, Maltese, Afghanistan, Bermudan, Libyan, Bahraini, SaoTomeandPrincipe, Cuban,
    Turkmen, Lebanese, Zimbabwean, Mayotte, Mozambican, Indian, NewCaledonia, PapuaNewGuinea, Liechtensteiner, Aruba, Fiji,
    Maldives, Faroese, Kazakhstani, Kyrgyzstan, HongKonger, Réunion, Jordanian, Lao, Grenadian, Tanzania, Vietnam, Ugandan,
    Thai, Guatemalan, Nicaraguan, SaintLucia, Samoa, TimorLeste, SaintVincentandtheGrenadines, Namibian, Chadian, Belize,
    SaudiArabian, Sammarinese, Burundian, Indonesian, Kosovan, Guam, Macao, IsleofMan, BruneiDarussalam, BritishVirginIslands,
    SolomonIslands,
}
