/*
 * Shows the result of a round of the sheep game: the score on a band, and buttons to leave, play
 * again or hand the score in.
 */
import { screen } from "../kit";
import { gold, icon, image, jade, wood } from "../kitButtons";
import { put } from "../kitLayout";
import { label, words } from "../kitText";

/**
 * Everything is drawn from back to front, rays first. The three buttons, 160 wide and 20 apart,
 * span 220 to 740 and so are centred on 480 like the ewe and the ribbon.
 */
export const SHEEP_RESULT_UI = screen(
    put(image("RAYS_png", 560, 560, "imgShine"), { left: 200, top: -80 }),
    put(icon("noto:ewe", 130), { left: 415, top: 76 }),
    put(image("RIBBON_png", 480, 106), { left: 240, top: 196 }),
    put(words("收工", "great", { size: 44, spacing: 12 }), { centerX: 6, top: 202 }),
    put(image("BAND_png", 960, 76), { left: 0, top: 312 }),
    put(label("txtScore", "bright", { w: 500, size: 28 }), { left: 230, top: 330 }),
    put(words("成绩交给州里，换金锭。再抓一回，这批就放了", "light", { size: 15 }), { centerX: 0, top: 398 }),
    put(wood("btnQuit", "回去", "L", 160), { left: 220, top: 434 }),
    put(jade("btnRetry", "再抓一回", "L", 160), { left: 400, top: 434 }),
    put(gold("btnSubmit", "交成绩", "L", 160), { left: 580, top: 434 }),
);
