import { afterEach, beforeEach, expect, test } from "vitest";
import { ChannelInforVO } from "../../src/config/pay/ChannelInforVO";
import { ServerInforVO } from "../../src/config/pay/ServerInforVO";
import { ConstData } from "../../src/core/ConstData";
import { forgetAll } from "../../src/engine/single";
import { ChannelProxy } from "../../src/platform/ChannelProxy";
import { ServerProxy } from "../../src/platform/ServerProxy";

afterEach(() => {
    ConstData.PLATFORM = 0;
    Reflect.deleteProperty(globalThis, "sendToNative");
});

beforeEach(() => {
    forgetAll();
    ChannelProxy.instance.configs = [0, 100, 200].map(id => new ChannelInforVO({ id }));
    const servers = { 3: "0&100", 5: "0", 8: "100" };
    ServerProxy.instance.configs = Object.entries(servers).map(
        ([sid, channel]) => new ServerInforVO({ sid: Number(sid), name: "", channel }),
    );
});

test("players see the servers of their channel, also after they changed it", async () => {
    await ChannelProxy.instance.initilize();
    const seen = () => ServerProxy.instance.supportList.map(server => server.sid);
    expect(seen()).toEqual([3, 5]);
    ChannelProxy.instance.setChannel("100");
    expect(seen()).toEqual([3, 8]);
});

test("the native shell tells the channel", async () => {
    ConstData.PLATFORM = 1;
    const sent: string[] = [];
    Object.assign(globalThis, { sendToNative: (text: string) => sent.push(text) });
    const ready = ChannelProxy.instance.initilize();
    expect(sent).toEqual(['{"type":"SETUP","data":""}']);
    (Reflect.get(globalThis, "SETUP") as (answer: string) => void)('{"channel":"200"}');
    await ready;
    expect(ChannelProxy.instance.curInfo.id).toBe(200);
});
