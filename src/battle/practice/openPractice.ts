/*
 * Loads the pictures and the skill and buff data side by side, then builds a battle from the text
 * and dresses it with a background, a scroll position and the hero panel. The battle is made only
 * after all three loads have ended, and the layer and rect are read only after its `initilize`.
 */
import { ConstData } from "../../core/ConstData";
import { Layers } from "../../core/Layers";
import { Image } from "../../engine/Image";
import { Resources } from "../../engine/Resources";
import { SkillFactory } from "../../skill/SkillFactory";
import { BattleManager } from "../BattleManager";
import { BuffFactory } from "../factory/BuffFactory";
import { CampManager } from "../manager/CampManager";
import { ScrollManager } from "../manager/ScrollManager";
import { SkillPutManager } from "../manager/SkillPutManager";
import { BattleFivePanel } from "../screen/BattleFivePanel";
import { PracticeBattle } from "./PracticeBattle";
import { PracticeSetup } from "./PracticeSetup";

/** Shows a fight in place of the game: /?battle=hero:601,602&army:108*20&enemy:231*40&speed=2 */
export async function openPractice(text: string): Promise<void> {
    const { parts } = ConstData.GROUP_BATTLE;
    Resources.createGroup("practice", [...parts!, "role", "army", "hell", "boss"]);
    // What is not made yet is named in the console and left out.
    const pictures = Resources.loadGroup("practice").catch(() => {});
    // The picture promise has its own catch, so a failed picture does not stop the fight, while a
    // failed load of skills or buffs rejects the whole call.
    await Promise.all([pictures, SkillFactory.load(), BuffFactory.load()]);
    const battle = new PracticeBattle(new PracticeSetup(text));
    battle.initilize();
    const { layer, rect } = BattleManager.instance;
    layer.bg.addChild(new Image("BATTLE_BG1_jpg"));
    ScrollManager.instance.initilize(2 * ConstData.DESIGN_WIDTH - Layers.sw);
    // Puts the middle of the field at `Layers.hw`: with hw 400, x 100 and width 1000 the position
    // is -200, and the field's middle, 600, lands on 400.
    ScrollManager.instance.position = Layers.hw - rect.x - rect.width / 2;
    SkillPutManager.instance.initilize();
    const bar = new BattleFivePanel();
    bar.show();
    for (const hero of CampManager.instance.friendHero) bar.heroGroup.addHero(hero);
    battle.screen.push(bar);
}
