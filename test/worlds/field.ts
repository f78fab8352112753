import { existsSync, readFileSync } from "node:fs";
import { tables, theme } from "../../content/gather";
import { BuffFactory } from "../../src/battle/factory/BuffFactory";
import { PracticeBattle } from "../../src/battle/practice/PracticeBattle";
import { PracticeSetup } from "../../src/battle/practice/PracticeSetup";
import { ConfigGame } from "../../src/config/ConfigGame";
import type { Tables } from "../../src/config/Tables";
import { SoundManager } from "../../src/core/sound/SoundManager";
import type { ResourceList } from "../../src/engine/ResourceList";
import { Resources } from "../../src/engine/Resources";
import { SkillFactory } from "../../src/skill/SkillFactory";
import { Game } from "../play";
import { seed } from "./arena";

/** Seconds after which a fight is a draw. */
const LONGEST = 600;

interface Outcome {
    /** 0 ours, 1 theirs; null after ten minutes without a decision. */
    winner: number | null;
    seconds: number;
    /** The share of its health that the winner has left. */
    left: number;
}

/** The game's own units and rules on an empty stage; the figures have their true clips without pictures. */
export async function openField(game = new Game()): Promise<Game> {
    const root = "public/resource/";
    const list = JSON.parse(readFileSync(`${root}default.res.json`, "utf8")) as ResourceList;
    for (const file of Object.values(list.files))
        if ((file.type === "json" || file.type === "pack") && existsSync(root + file.url)) {
            file.url = `data:application/json;base64,${readFileSync(root + file.url).toString("base64")}`;
            file.mark = undefined;
        }
    game.bare(await theme(), list);
    const wanted = Object.keys(list.files).filter(key =>
        /^(DATA_|ROLE_SKIN|BULLET_SKIN|SKILL|SEQ_|BOOM_|BATTLE_BAR|IMG_WORD|PARTICLE)/.test(key),
    );
    Resources.createGroup("field", wanted);
    await Resources.loadGroup("field");
    await ConfigGame.instance.initilize((await tables()) as unknown as Tables);
    await Promise.all([SkillFactory.load(), BuffFactory.load()]);
    SoundManager.audio.play = SoundManager.music.play = () => {};
    return game;
}

/** Runs a fight to its end; the same seed gives the same result. */
export function fight(game: Game, text: string, chance = 1): Outcome {
    seed(chance);
    const battle = new PracticeBattle(new PracticeSetup(text));
    battle.initilize();
    while (battle.winner === null && battle.seconds < LONGEST) game.run(16);
    const { winner, seconds } = battle;
    const left = battle.healthOf(winner ?? 0);
    battle.destroy();
    return { winner, seconds, left };
}
