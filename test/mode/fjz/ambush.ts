/*
 * Opens ambush battles and plays them without a human, so that tests can see whether a level can
 * be won, how long it takes and how much is left of the towns. playAmbush decides once per
 * simulated second what to gather, whom to post and whom to upgrade, and uses sendTo for posting.
 * The battle is reached through the Ambush type, which exposes the two groups of posts.
 */
import { BattleManager } from "../../../src/battle/BattleManager";
import { GatherManager } from "../../../src/battle/gather/GatherManager";
import { HeroManager } from "../../../src/battle/manager/HeroManager";
import type { BattleHeroStatus } from "../../../src/battle/role/BattleHeroStatus";
import type { BattleChoosePanel } from "../../../src/battle/screen/BattleChoosePanel";
import { ConfigGame } from "../../../src/config/ConfigGame";
import { Location } from "../../../src/core/scene/Location";
import { Battle_FJZ } from "../../../src/mode/fjz/Battle_FJZ";
import type { Fjz_Stand_Item } from "../../../src/mode/fjz/Fjz_Stand_Item";
import type { Fjz_Town_Item } from "../../../src/mode/fjz/Fjz_Town_Item";
import type { Game } from "../../play";
import { seed } from "../../worlds/arena";

/**
 * Limit in simulated seconds; a battle still running by then counts as not won.
 */
const LONGEST = 400;
const WOOD = 1;
const MINE = 2;

interface Posts<Post> {
    list: Post[];
    choose: BattleChoosePanel;
    selectItem(post: Post): void;
    chooseCallback(heroes: readonly BattleHeroStatus[]): void;
}

/** The members of a running ambush that tests use. */
export type Ambush = Pick<Battle_FJZ, "info" | "vo" | "initilize" | "setResult" | "destroy"> & {
    _stand: Posts<Fjz_Stand_Item>;
    _town: Posts<Fjz_Town_Item>;
};

export function openAmbush(level: number): Ambush {
    BattleManager.isEnd = false;
    BattleManager.location = Location.FJZ;
    const battle = new Battle_FJZ({ location: Location.FJZ, data: ConfigGame.instance.dict.fuben_fjz[level - 1] });
    battle.initilize();
    return battle as unknown as Ambush;
}

export function closeAmbush(battle: Ambush): void {
    battle.destroy();
}

/** Sends the best free hero; null when all are busy or wood and ore do not suffice. */
export function sendTo<Post>(posts: Posts<Post>, post: Post): BattleHeroStatus | null {
    // Status 0 means free, and the first free hero in the manager's order is taken.
    const hero = HeroManager.instance.list.find(({ status }) => status.v === 0);
    if (!hero) return null;
    posts.selectItem(post);
    // The panel stays closed if the post cannot be paid for, so its state serves as the check.
    if (!posts.choose.isOpen) return null;
    posts.choose.close();
    // The panel is closed without a choice, so the hero has to be marked as busy here before the
    // callback gets him; otherwise the next call would find him free again.
    hero.status.setv(1);
    posts.chooseCallback([hero]);
    return hero;
}

/** Plays a level reasonably. */
export function playAmbush(game: Game, level: number, chance = 1): { won: boolean; seconds: number; left: number } {
    seed(chance);
    const battle = openAmbush(level);
    const { info } = battle;
    // the best places have all paths within reach
    const reach = ({ x, y }: Fjz_Stand_Item): number =>
        info.pathArr
            .map(path => path.map(id => info.getGroundInfo(id)!).filter(({ posx, posy }) => Math.hypot(posx - x, posy - y) < 120).length)
            .reduce((all, seen) => all * (1 + seen), 1);
    const stands = [...battle._stand.list].sort((a, b) => reach(b) - reach(a));
    const gather = GatherManager.instance;
    const [wood, more, ore] = [1, 3, 4].map(arg => battle.vo.baseInfo.getArg(arg));
    let seconds = 0;
    for (; !BattleManager.isEnd && seconds < LONGEST; seconds++) {
        const heroes = battle._stand.list.flatMap(({ hero }) => (hero && !hero.isDead ? [hero] : []));
        const free = HeroManager.instance.list.filter(({ status }) => status.v === 0).length;
        // While a hero is free, wood is gathered up to the first amount; with none free, up to the
        // amount an upgrade takes. Beyond that the gatherers turn to ore.
        const type = gather.wood.v < (free ? wood : more) ? WOOD : MINE;
        if (gather.cur?.baseInfo.type !== type && gather.hasType(type)) gather.autoChoose(type);
        const next = stands.find(stand => !stand.hero && battle._stand.list.includes(stand));
        const open = battle._town.list.find(town => !town.heroVO);
        // With more than two heroes on stands, an open town goes first. The branch is taken even
        // when sendTo returns null, so upgrades then wait until every town has its hero.
        if (heroes.length > 2 && open) sendTo(battle._town, open);
        else if (free && next) sendTo(battle._stand, next);
        else if (heroes.length && gather.wood.v >= more && gather.mine.v >= ore) {
            // The price is taken here by hand before levelup, and the hero with the lowest level
            // gets the upgrade.
            gather.wood.add(-more);
            gather.mine.add(-ore);
            [...heroes].sort((a, b) => a.heroStat.level.v - b.heroStat.level.v)[0].heroStat.levelup();
        }
        for (const hero of heroes) hero.skill.open_auto = true;
        game.run(1000);
    }
    const won = BattleManager.isEnd && !battle._town.list.some(town => town.hp.v <= 0);
    // Averages the share of health over the towns: 50 of 100 and 100 of 100 give 0.75. It is read
    // before the battle is destroyed.
    const left = battle._town.list.reduce((sum, town) => sum + town.hp.v / (town.heroVO?.hp.v ?? 1), 0) / battle._town.list.length;
    closeAmbush(battle);
    return { won, seconds, left };
}
