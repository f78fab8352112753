/*
 * Maps the names of windows and scenes to examples that put them on screen. The ambush windows
 * share a helper that starts a battle, fills the bag and equips a hero before it opens the window.
 */
import { ConfigGame } from "../config/ConfigGame";
import type { Fjz_Infor_VO } from "../config/campaign/Fjz_Infor_VO";
import { Dungeon } from "../config/ids/Dungeon";
import { Location } from "../core/scene/Location";
import { SceneManager } from "../core/scene/SceneManager";
import { Battle_Hero_FJZ_VO } from "../mode/fjz/Battle_Hero_FJZ_VO";
import { Fjz_BagManager } from "../mode/fjz/Fjz_BagManager";
import { FjzBagPanel } from "../mode/fjz/FjzBagPanel";
import { FjzGoodVO } from "../mode/fjz/FjzGoodVO";
import { FjzHeroPanel } from "../mode/fjz/FjzHeroPanel";
import { FjzSilkPanel } from "../mode/fjz/FjzSilkPanel";
import { TD_Hero } from "../mode/fjz/TD_Hero";
import { LordProxy } from "../model/lord/LordProxy";
import { ConfirmFrame } from "../ui/frames/ConfirmFrame";
import { exampleFight, exampleHub, exampleLord } from "./exampleLord";
import { SzqrEnterPanel } from "./quiz/SzqrEnterPanel";

/**
 * Levels count from 1 and the table from 0, so level(8) reads entry 7. This holds while the table
 * is in id order without gaps.
 */
const level = (id: number): Fjz_Infor_VO => ConfigGame.instance.dict.fuben_fjz[id - 1];

/** A window over an ambush in which the fallen left all sorts of things. */
const ambush = (show: (hero: TD_Hero) => void) => async (): Promise<void> => {
    exampleLord();
    // Awaited, so that the bag and the hero are filled only once the battle has been created.
    await SceneManager.instance.createBattle(Location.FJZ, level(8), false, false);
    // Takes the rows at 0, 3, 6 and so on, for a mixture that doesn't need the whole table.
    for (const row of ConfigGame.instance.dict.fuben_fjzbag.filter((_, i) => i % 3 === 0)) Fjz_BagManager.instance.add(new FjzGoodVO(row));
    const hero = new TD_Hero(new Battle_Hero_FJZ_VO(LordProxy.instance.vo.hero.list[0]));
    // slice copies, so the hero gets the first two silks while the bag's list stays as it is.
    hero.silkList.push(...Fjz_BagManager.instance.silks.slice(0, 2));
    hero.numSilk.setv(5);
    show(hero);
};

/**
 * Returns the panel because the medicine example calls a handler on it and the silk panel is built
 * from it.
 */
const heroWindow = (hero: TD_Hero): FjzHeroPanel => {
    const panel = new FjzHeroPanel();
    panel.initilize(hero);
    return panel;
};

export default {
    DXC_ENTER_UI: exampleHub(Dungeon.DXC),
    SZQR_ENTER_UI: exampleHub(Dungeon.SZQR),
    YHTX_GAME_UI: exampleHub(Dungeon.YHTX),
    // Reaches the game through its entrance: shows the window, calls its enter handler, then that
    // of the confirm frame, in this order.
    SZQR_GAME_UI: () => {
        exampleLord();
        const enter = new SzqrEnterPanel();
        enter.show();
        enter.handleEnter();
        ConfirmFrame.instance.onPanel();
    },
    FJZ_BATTLE_UI: exampleFight(Location.FJZ, () => level(2)),
    FUBEN_FJZ_1: exampleFight(Location.FJZ, () => level(1)),
    FJZ_BAG_UI: ambush(() => new FjzBagPanel().show()),
    FJZ_HERO_UI: ambush(heroWindow),
    FJZ_MED_UI: ambush(hero => heroWindow(hero).handleMed()),
    FJZ_SILK_UI: ambush(hero => new FjzSilkPanel(heroWindow(hero)).initilize(hero)),
    FUBEN_LFZD: exampleFight(Location.LFZD, () => null),
};
