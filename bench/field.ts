// A battlefield in the browser: ?units=200 fight without end, with &parade they only walk past, with &sharp some frames are drawn as players see them. Its title becomes the figures.
import { Application, type Container, ViewContainer } from "pixi.js";
import { BattleManager } from "../src/battle/BattleManager";
import { BulletManager } from "../src/battle/bullet/BulletManager";
import { ConstRole } from "../src/battle/ConstRole";
import { CampManager } from "../src/battle/manager/CampManager";
import { ManaManager } from "../src/battle/manager/ManaManager";
import { SortManager } from "../src/battle/manager/SortManager";
import { BaseRole } from "../src/battle/role/BaseRole";
import { BattleRoleVO } from "../src/battle/vo/BattleRoleVO";
import { ArgData } from "../src/config/ArgData";
import { Above } from "../src/core/Above";
import { MovieClipSeq } from "../src/core/clip/MovieClipSeq";
import { GameCore } from "../src/core/GameCore";
import type { IRender } from "../src/core/IRender";
import { AssetDict } from "../src/core/load/AssetDict";
import { BaseSprite } from "../src/core/panel/BaseSprite";
import { installFx } from "../src/engine/installFx";
import { Resources } from "../src/engine/Resources";
import { Stage } from "../src/engine/Stage";
import { Main } from "../src/Main";
import { BoomManager } from "../src/ui/effects/BoomManager";

/**
 * Each id names the files to load and is also the first value of a unit's record, so a new skin
 * needs both of its files.
 */
const SKINS = [101, 102, 103, 104, 106, 231, 232, 233];
/** Frames until the object pools are filled and the code is compiled. */
const WARM_UP = 300;
const FRAMES = 200;
/** Number of frames that are drawn in full resolution; the others take the same script time, but software rendering draws them faster. */
const SHARP = 60;
const COARSE = 0.25;

const query = new URLSearchParams(location.search);
const units = Number(query.get("units") ?? 200);
const sharp = query.has("sharp") ? SHARP : 0;
/**
 * The same index gives the same place in every run, so that figures can be compared: unit 3 stands
 * at 611, 269. x stays within 500 to 1599 and y within 110 to 409.
 */
const place = (i: number): [x: number, y: number] => [500 + ((i * 37) % 1100), 110 + ((i * 53) % 300)];

async function open(): Promise<Application> {
    installFx();
    const app = new Application();
    // Without autoStart Pixi draws nothing by itself; the loops below decide when a frame is
    // drawn, and so the timing covers all of it.
    await app.init({ width: 960, height: 540, resolution: COARSE, preference: "webgl", autoStart: false, backgroundColor: "#6a8a4a" });
    // A fixed number of textures per batch, so that the batches do not depend on how many the
    // graphics hardware allows.
    Object.assign((app.renderer as unknown as { limits: object }).limits, { maxBatchableTextures: 8 });
    document.body.append(app.canvas);
    Stage.open(app.stage);
    await new Main().prepare();
    Above.volAudio = () => 0;
    // The group must be loaded before the units are made, as they take their frames from it at
    // once.
    Resources.createGroup("field", ["battle", "fighting", "bullet", ...SKINS.flatMap(id => [`ROLE_SKIN${id}_json`, `ROLE_SKIN${id}_png`])]);
    await Resources.loadGroup("field");
    BattleManager.instance.initilize();
    BattleManager.instance.layer.setPos(-400);
    return app;
}

function fight(): IRender {
    for (const manager of [BulletManager, CampManager, ManaManager, SortManager]) manager.instance.initilize();
    BoomManager.instance.initilize(BattleManager.instance.layer.front);
    for (let i = 0; i < units; i++) {
        // Two neighbours share a skin but not a side: units 2 and 3 both get 102, one in each
        // camp. After 16 units the skins start again.
        const record = new ArgData(`${SKINS[(i >> 1) % SKINS.length]}&1000000000&100&0&0&3&2&2&5&0&0&0&100&60`);
        const role = new BaseRole(i % 2, new BattleRoleVO(record));
        role.setLocation(...place(i));
        CampManager.instance.add(role);
        role.changeStatus(ConstRole.AI_STAND);
    }
    return {
        update() {
            for (const manager of [BulletManager, CampManager, SortManager, BoomManager]) manager.instance.update();
        },
    };
}

/**
 * The yardstick for the fight: animated sprites without any battle managers. bench/battle.ts asks
 * for as many units as the fight had sprites on the screen, so the ratio shows what the battle
 * itself costs.
 */
function parade(): IRender {
    const figures = Array.from({ length: units }, (_, i) => {
        const main = new BaseSprite();
        const body = new MovieClipSeq();
        body.setSquences(AssetDict.getRoleFrame(SKINS[(i >> 1) % SKINS.length], "move0"));
        main.addChild(body);
        main.position.set(...place(i));
        BattleManager.instance.layer.obj.addChild(main);
        return { main, body };
    });
    return {
        update() {
            for (const { main, body } of figures) {
                body.update();
                // One pixel to the right per frame, and from beyond 1600 back by 1100: 1601
                // becomes 501. So the figures stay in the range where `place` put them.
                main.x += main.x > 1600 ? -1100 : 1;
            }
        },
    };
}

/** Number of visible sprites. */
const countSprites = (node: Container): number =>
    node.visible ? node.children.reduce((sum, child) => sum + countSprites(child), node instanceof ViewContainer ? 1 : 0) : 0;

/** Bytes of the heap; exact only if the browser was started with the right flags. */
const heap = (): number => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize;

const app = await open();
GameCore.render.add(query.has("parade") ? parade() : fight(), false);
const times: number[] = [];
let garbage = 0;
for (let i = 0; i < WARM_UP + FRAMES; i++) {
    const used = heap();
    const start = performance.now();
    Stage.frame();
    app.render();
    if (i >= WARM_UP) {
        times.push(performance.now() - start);
        // The heap is read after the time is taken, so reading it does not count. If a garbage
        // collection makes the heap smaller during a frame, that frame adds 0 instead of hiding
        // what others allocated.
        garbage += Math.max(0, heap() - used);
    }
    // The wait for the browser's next frame lies outside the measured time.
    await new Promise(requestAnimationFrame);
}
// Full resolution only comes now, as it would slow down the frames measured above. Without `sharp`
// no frame follows and fps has no meaning.
app.renderer.resize(960, 540, 1);
const began = performance.now();
// These frames include the wait for the browser, so fps cannot exceed its refresh rate.
for (let i = 0; i < sharp; i++) {
    Stage.frame();
    app.render();
    await new Promise(requestAnimationFrame);
}
const seconds = (performance.now() - began) / 1000;
// Both figures are read by position and need ascending order: of 200 times, the median is at index
// 100 and p99 at 198.
times.sort((a, b) => a - b);
// Must come last: bench/battle.ts waits for a title that starts with a brace and then reads it as
// JSON. 200 frames count as 3.33 s of game time at 60 a second, so 1000 KB of garbage become 300
// KB/s.
document.title = JSON.stringify({
    median: times[FRAMES / 2],
    p99: times[Math.floor(FRAMES * 0.99)],
    fps: sharp / seconds,
    garbage: garbage / 1024 / (FRAMES / 60),
    sprites: countSprites(app.stage),
});
