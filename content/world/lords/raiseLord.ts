/*
 * Plays one computer lord from a new game to his level and returns his save with his leaderboard
 * entries. All state lives in the game's shared proxies, so lords must be raised one after
 * another. Progress and level come first, as they decide which features are open; then heroes are
 * hired and raised, and pets follow. The boards come last, since their scores are read from the
 * finished lord.
 */
import { ConfigGame } from "../../../src/config/ConfigGame";
import { DefineData } from "../../../src/config/DefineData";
import { Board } from "../../../src/config/ids/Board";
import { Counter } from "../../../src/config/ids/Counter";
import { Feature } from "../../../src/config/ids/Feature";
import { ArrayUtils } from "../../../src/core/utils/ArrayUtils";
import { MathUtils } from "../../../src/core/utils/MathUtils";
import { BirdPkProxy } from "../../../src/model/bird/BirdPkProxy";
import { BirdProxy } from "../../../src/model/bird/BirdProxy";
import { BirdUtils } from "../../../src/model/bird/BirdUtils";
import { SerBossProxy } from "../../../src/model/boss/SerBossProxy";
import { DuelProxy } from "../../../src/model/duel/DuelProxy";
import { SoloProxy } from "../../../src/model/duel/SoloProxy";
import { GrailProxy } from "../../../src/model/grail/GrailProxy";
import { HeroProxy } from "../../../src/model/hero/HeroProxy";
import { LordProxy } from "../../../src/model/lord/LordProxy";
import type { LordVO } from "../../../src/model/lord/LordVO";
import { MarkProxy } from "../../../src/model/mark/MarkProxy";
import { VipProxy } from "../../../src/model/pay/VipProxy";
import { PetProxy } from "../../../src/model/pet/PetProxy";
import { PetUtils } from "../../../src/model/pet/PetUtils";
import { HellProxy } from "../../../src/model/unlock/HellProxy";
import { UnlockProxy } from "../../../src/model/unlock/UnlockProxy";
import type { Submission } from "../../../src/net/api/arena";
import { floorScore, stageScore } from "../../../src/net/api/scores";
import type { BaseReq } from "../../../src/net/BaseReq";
import { HttpProxy } from "../../../src/net/HttpProxy";
import { StoreProxy } from "../../../src/net/store/StoreProxy";
import { hellLevel } from "../../tables/curves";
import { raiseHero } from "./raiseHero";
import type { ServerLord } from "./ServerLord";

/** Heroes that every player gets at the beginning. */
const FIRST = [413, 401];
/** Levels in which a player gains one more hero of the highest rarity. */
const LUCK = 5.5;

/** Plays a new game up to the level and collects the leaderboard entries. */
export async function raiseLord(nickname: string, level: number, place: number): Promise<ServerLord> {
    // Everything below writes to the shared game state, so the new game must start before anything
    // else is set.
    StoreProxy.instance.startNew();
    StoreProxy.instance.store.nickname = nickname;
    // This is the floor to fight next, one above the last that was won; enterBoards takes the 1
    // off again.
    HellProxy.instance.cur.setv(1 + floorsOf(level));
    VipProxy.instance.level.setv(Math.floor(level / 25));
    const lord = LordProxy.instance.vo;
    // Ends only because the experience added raises the level; the total is read anew each time
    // round.
    while (lord.level.v < level) lord.addExp(lord.totalExp);
    // The bonds below check which heroes the lord has, so hiring comes before them.
    hire(level);
    lord.isUnion = isOpen(Feature.UNION);
    if (lord.isUnion) for (const skill of lord.gongfa.list) skill.level.setv(Math.min(skill.baseInfo.maxLevel, Math.floor(level / 20)));
    for (const bond of lord.karma.list) if (bond.hasAllHero) bond.status.setv(1);
    for (const friend of lord.npc.list) friend.value.setv(MathUtils.randomIntWithMax(0, level));
    if (isOpen(Feature.MANSION)) learn(lord);
    // Level 53 gives three treasures. They must be in the chest before raiseHero looks there for
    // one that fits.
    if (isOpen(Feature.GRAILS))
        for (const { id } of ArrayUtils.randomSort([...ConfigGame.instance.dict.grail_wash]).slice(0, Math.floor((level - 38) / 5)))
            GrailProxy.instance.addNew(id);
    // everybody has favourites of his own; the others lag behind
    const heroes = ArrayUtils.randomSort([...lord.hero.list]).sort((a, b) => b.heroInfo.rare - a.heroInfo.rare);
    // The first five reach the full level and get an extra star. For a lord of level 50 the sixth
    // hero (i = 5) gets 85%, that is 42.5, rounded up to 43.
    for (const [i, hero] of heroes.entries()) raiseHero(hero, i < 5 ? level : Math.ceil(level * (0.95 - 0.02 * i)), i < 5 ? 1 : 0);
    if (isOpen(Feature.PETS)) tame(level);
    // The fields are evaluated in order: the save is read before enterBoards sets the scores and
    // battle counts for the boards.
    return {
        nickname,
        skin: lord.hero.sortList[0].skinID,
        rating: HeroProxy.instance.brTen.v,
        main: lord.saveData,
        boards: await enterBoards(level, place),
    };
}

const isOpen = (feature: Feature): boolean => UnlockProxy.instance.isOpen(feature);

/** Floors of the tower that a lord of this level has won. */
function floorsOf(level: number): number {
    let floor = 0;
    // Stops at the first floor that is too hard, not open or not in the table, so the floors won
    // have no gaps.
    while (hellLevel(floor + 1) <= level && HellProxy.instance.getInfo(floor + 1)?.isOpen) floor++;
    return floor;
}

/** Hires the first heroes, some common ones, and more of the highest rarity with each level. */
function hire(level: number): void {
    const ofRarity = (least: number, most: number) =>
        ArrayUtils.randomSort(HeroProxy.instance.configs.filter(({ rare }) => rare >= least && rare <= most)).map(({ id }) => id);
    const great = ofRarity(2, 2);
    // At level 40 this adds five common heroes and seven more great ones. The slice starts at 1
    // because great[0] is already in the list.
    const wanted = [...FIRST, great[0], ...ofRarity(0, 1).slice(0, Math.floor(level / 8)), ...great.slice(1, 1 + Math.floor(level / LUCK))];
    for (const id of wanted) HeroProxy.instance.addEmploy(id);
}

function learn(lord: LordVO): void {
    for (let open = true; open; ) {
        // Searched again after each step, since the points spent and the level gained can change
        // what may be upgraded.
        const talent = lord.talent.list.find(one => lord.talent.canUpgrade(one));
        open = !!talent;
        if (!talent) continue;
        // Paid before the level rises, so that the price is that of the step just checked.
        lord.curDot.reduce(talent.needDot);
        talent.level.add(1);
    }
}

function tame(level: number): void {
    const { pet } = LordProxy.instance.vo;
    const kinds = ArrayUtils.randomSort([...PetProxy.instance.configs]);
    // One kind at level 25, three at level 49.
    for (const { id } of kinds.slice(0, 1 + Math.floor((level - 25) / 12))) {
        const one = PetUtils.create(id);
        // The first star whose level limit is high enough; a level above all limits gives -1,
        // which becomes 0.
        one.star.setv(
            Math.max(
                0,
                DefineData.PET_MAX_LEVEL.findIndex(most => most.v >= level),
            ),
        );
        // Stops when addExp refuses more or the pet has 90% of the lord's level, such as 45 of 50.
        while (one.addExp(one.totalExp)) if (one.level.v >= level * 0.9) break;
        pet.addNew(one);
    }
    // Only after all pets are added does the list show which one ranks first; it may be empty.
    pet.brList[0]?.status.setv(1);
}

/** Collects what the lord's client would send to the leaderboards, by replacing `HttpProxy.send`. */
async function enterBoards(level: number, place: number): Promise<ServerLord["boards"]> {
    const boards: ServerLord["boards"] = {};
    // For boards whose entry is put together here. The nickname comes first in the extras, and
    // fractions of the score are cut off.
    const enter = (board: Board, score: number, ...extra: unknown[]) => {
        boards[board] = { score: Math.floor(score), extra: [StoreProxy.instance.store.nickname, ...extra] };
    };
    // Must be in place before the first submitScore below. Each lord sets it anew, so that it
    // writes to his own boards.
    HttpProxy.instance.send = request => {
        const { index, score, extra } = (request as BaseReq<"ranksubmit">).source_data as Submission;
        boards[index] = { score, extra: JSON.parse(extra) };
        request.drop("lost");
    };
    const { hero, pet } = LordProxy.instance.vo;
    const best = hero.sortList[0];
    const fighter = [best.br.v, best.roleInfo.id];
    const floors = HellProxy.instance.cur.v - 1;
    if (isOpen(Feature.RANKS)) {
        enter(Board.POWER, HeroProxy.instance.brTen.v, level, ...fighter, "", "");
        enter(Board.HELL, floorScore(floors, best.br.v), level, ...fighter, floors, "", "");
        const [strongest] = pet.brList;
        if (strongest) enter(Board.PETS, pet.totalBR, level, strongest.br.v, strongest.roleInfo.id, "", "");
    }
    // False while the feature is closed, otherwise the arguments for enter; as a tuple they can be
    // spread there.
    const stage = (feature: Feature, cleared: number) =>
        isOpen(feature) && ([stageScore(cleared, best.br.v), ...fighter, cleared] as const);
    // Level 50 counts as 4 stages here and 5 in the maze.
    const ambush = stage(Feature.FJZ, Math.floor(level / 12));
    if (ambush) enter(Board.FJZ, ...ambush);
    const maze = stage(Feature.MAZE, Math.floor(level / 10));
    if (maze) enter(Board.MAZE, ...maze);
    if (isOpen(Feature.DUEL)) {
        MarkProxy.instance.getVO(Counter.DUEL_SCORE)!.cur.setv(100);
        DuelProxy.instance.checkMyTeam();
        await DuelProxy.instance.submitScore();
    }
    if (isOpen(Feature.BOSS)) {
        // The game only submits damage above 0.
        const damage = MarkProxy.instance.getVO(Counter.BOSS_DAMAGE)!.cur;
        damage.setv(1);
        await SerBossProxy.instance.submitScore();
        // Reset only after the awaited submission, which needs the value above.
        damage.setv(0);
    }
    if (isOpen(Feature.BIRDS)) await enterBird(level, place);
    if (isOpen(Feature.SOLO)) {
        const { battleNum, winNum, segScore } = SoloProxy.instance;
        battleNum.setv(100);
        // Wins out of 100 battles, from 35 to 74: place 0 has 35, place 1 has 52. As 17 and 40
        // share no factor, 40 places in a row all differ.
        winNum.setv(35 + ((place * 17) % 40));
        segScore.setv(place * 10);
        MarkProxy.instance.getVO(Counter.SOLO_SCORE)!.cur.setv(DefineData.SOLO_SCORE[0].v);
        SoloProxy.instance.checkMyTeam();
        await SoloProxy.instance.submitScore();
    }
    return boards;
}

async function enterBird(level: number, place: number): Promise<void> {
    // One bird at level 17, three at level 40, five from level 49 on. At level 16 or below the
    // loop does not run.
    const caught = Math.min(5, Math.ceil((level - 16) / 8));
    for (let i = 0; i < caught; i++) {
        const bird = BirdUtils.create();
        bird.level.setv(Math.min(bird.baseInfo.maxLevel, 1 + Math.floor((level - 16) / 6)));
        // The attributes must follow the new level before the health is filled up from them.
        bird.updateAtt();
        bird.curHP.setv(bird.hp.v);
        BirdProxy.instance.list.push(bird);
    }
    const arena = BirdPkProxy.instance;
    arena.battleNum.setv(100);
    arena.winNum.setv(35 + ((place * 23) % 40));
    // Centred on place 12: place 0 loses 300 points, place 20 gains 200.
    arena.score.add(25 * (place - 12));
    // Worked out from the score, so it has to follow the change above.
    arena.segment.setv(arena.countScoreSeg());
    await arena.submitScore();
}
