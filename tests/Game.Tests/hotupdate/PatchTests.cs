using System.Security.Cryptography;
using as3;
using Authoring.Publish;

namespace Game.Tests.hotupdate;

/// <summary>Patches that change the game's steps without a new program.</summary>
public sealed class PatchTests : GameTest
{
    private static RUZUManager Patches => RUZUManager.Instance!;

    private void Install(string list, params (string Name, string Text)[] files)
    {
        foreach (var (name, text) in files.Append(("patch.txt", list.ReplaceLineEndings("\r\n"))))
            FileTool.Write(Path.Combine(Home, "RUZU", name), text, FileMode.Create);
        Patches.TryLoadFrom(Path.Combine(Home, "RUZU"), false, null);
    }

    [Fact]
    public void Scripts_answer_for_steps_and_skip_them()
    {
        Install("""
            // id kind name
            Shop 3 shop.gs
            Shop 10 ignored
            Lamp 11 lit bright
            Door 10 closed
            Alone 5
            """, ("shop.gs", "Shop_open:\noverride\nadd $__param0 2\nret\nclose:\nret 7"));
        Assert.True(RUZUManager.BDBreak("Shop", "open", this, 40));
        Assert.Equal(42, Convert.ToInt32(Patches.saveRt.Target));
        Patches.ReleaseMemory();
        Assert.False(RUZUManager.BDBreak("Shop", "close", this, null));
        Assert.Equal(7, Convert.ToInt32(Patches.saveRt.Target));
        Assert.False(RUZUManager.BDBreak("Shop", "another", this, null));
        Assert.IsType<Undefined>(Patches.saveRt.Target);
        Assert.False(RUZUManager.BDBreak("Lamp", "lit", this, null));
        Assert.Equal("bright", Patches.saveRt.Target);
        Assert.True(RUZUManager.BDBreak("Door", "closed", this, null));
        // A patch may pass other break points after it has decided.
        Patches.PushFunc("ask", (_, _, _, _) =>
        {
            Patches.SetBreakFlag();
            return RUZUManager.BDBreak("Lamp", "lit", this, null);
        });
        Patches.AddPatch("Outer", RUZUManager.PATCH_TYPE_FUNC, "ask");
        Assert.True(RUZUManager.BDBreak("Outer", "open", this, null));
        Patches.PushFunc("fail", (_, _, _, _) =>
        {
            Patches.SetBreakFlag();
            throw new InvalidOperationException();
        });
        Patches.AddPatch("Inner", RUZUManager.PATCH_TYPE_FUNC, "fail");
        Patches.PushFunc("ask", (_, _, _, _) => Assert.Throws<InvalidOperationException>(() => RUZUManager.BDBreak("Inner", "open", this, null)));
        Assert.False(RUZUManager.BDBreak("Outer", "open", this, null));
        Assert.Equal("匿名", Patches.patchDic["Alone"].name);
        Assert.Contains(Logged, line => line.Contains("RUZU::找不到文件，跳过加载：匿名"));
    }

    private sealed class Hall : SceneBase
    {
        public bool IsSetUp;

        public override void Init() => IsSetUp = true;
    }

    [Fact]
    public void A_developer_may_choose_the_patches_before_the_first_scene_begins()
    {
        FileTool.Write(Path.Combine(Home, "RUZU/patch.txt"), "__StartUpConsole 10 x\r\nHall 10 beforeAwake\r\nLamp 10 lit", FileMode.Create);
        RUZUManager.Instance = null;
        var hall = new SceneObject("Hall").Add<Hall>();
        var console = World.FindFirst<TarnConsole>()!;
        Assert.Equal((false, ConsoleStatus.Lite), (hall.IsSetUp, ZNConsoleBase.curStatus));
        console.Execute("huc_deleteRUZU");
        Assert.True(RUZUManager.HasBDID("Lamp"));
        console.Execute("huc_deleteRUZU");
        Assert.Equal((false, false), (RUZUManager.HasBDID("Lamp"), Directory.Exists(Path.Combine(Home, "RUZU"))));
        console.Execute("huc_start");
        Assert.Equal((true, ConsoleStatus.Close), (hall.IsSetUp, ZNConsoleBase.curStatus));
        ExternTarnConsole.ClearCommandDic();
    }

    [Fact]
    public void A_broken_list_keeps_what_came_before_the_fault()
    {
        Install("A 10 x\nB ten x\nC 10 x");
        Assert.Equal((true, false, false), (RUZUManager.HasBDID("A"), RUZUManager.HasBDID("B"), RUZUManager.HasBDID("C")));
        Assert.Contains(Logged, line => line.Contains("加载RUZU发生致命错误"));
        // Another program may be writing the list.
        using var held = new FileStream(Path.Combine(Home, "RUZU/patch.txt"), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        Patches.TryLoadFrom(Path.Combine(Home, "RUZU"), true, null);
    }

    [Fact]
    public void A_script_that_fails_lets_the_step_run()
    {
        Install("A 3 a.gs", ("a.gs", "main:\nthrow \"no\"\nret"));
        Assert.False(RUZUManager.BDBreak("A", "", this, null));
        Assert.Contains(Logged, line => line.Contains("BD脚本[A/main]执行出错"));
        // A generic method can't be called without its type.
        Assert.IsType<Undefined>(Patches.TryCallStaticFunc(typeof(Enumerable), nameof(Enumerable.Empty), this, null));
    }

    [Fact]
    public void Only_the_publisher_may_send_patches()
    {
        using var publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        const string List = "A 11 x sent\nB -5 file ../../outside.txt";
        Patches.loadEncLmfB64("index", Sign(List, publisher));
        GameSetting.Instance.publisherKey = Convert.ToBase64String(publisher.ExportSubjectPublicKeyInfo());
        Patches.loadEncLmfB64("index", Sign(List, stranger));
        Patches.loadEncLmfB64("index", "cut");
        Assert.False(RUZUManager.HasBDID("A"));
        Patches.loadEncLmfB64("index", Sign(List, publisher));
        Assert.True(RUZUManager.HasBDID("A"));
        Assert.Contains(Logged, line => line.Contains("leads out of the game's folder"));
        // The latest patch replaces those before.
        Patches.loadEncLmfB64("info", Sign("A 11 x later", publisher));
        RUZUManager.BDBreak("A", "x", this, null);
        Assert.Equal("later", Patches.saveRt.Target);
    }

    /// <summary>Packs a list and a file beside it.</summary>
    private string Sign(string list, ECDsa key)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Home, "patch")).FullName;
        File.WriteAllText(Path.Combine(folder, "patch.txt"), list);
        File.WriteAllText(Path.Combine(folder, "file"), "text");
        return HotPatchWriter.Write(folder, key.ExportPkcs8PrivateKeyPem());
    }
}
