using System.Text;

/// <summary>Downloads the index of the versions for this program.</summary>
public abstract class ProcessAbstractCheckVersion : HotfixProcessBase
{
    // The game server that the last valid index named: without it, a player whom no index reaches would get an empty game on this machine.
    private const string ServerKey = "indexServer";

    private string _askedServer = "";

    public override void Init()
    {
        base.Init();
        name = "loading";
    }

    public override void Excute()
    {
        base.Excute();
        name = Text(UpdateText.CheckingVersion);
        isShowPercentBar = false;
        GetVersionFromCfg();
        DownloadIndex();
    }

    /// <summary>Reads the installed versions, and stores them for the next start.</summary>
    public void GetVersionFromCfg()
    {
        _setting.ReadVersions();
        KeepVersions();
    }

    public void DownloadIndex() => Fetch(_setting.serverIndex_l);

    /// <summary>Tries the fallback server, and then asks the player, who may try both again.</summary>
    public void DownloadFail()
    {
        if (_setting.serverIndex_2 != "" && _setting.serverIndex_2 != _askedServer)
            Fetch(_setting.serverIndex_2);
        else
        {
            UseLastServer();
            TellOfSilence(DownloadIndex);
        }
    }

    public void AfterIndexDownload(byte[] bytes)
    {
        var text = Encoding.UTF8.GetString(bytes);
        // A captive portal answers every request with a page of its own until the user has accepted its terms.
        if (text.TrimStart('\uFEFF', ' ', '\t', '\r', '\n').StartsWith('<'))
        {
            DownloadFail();
            return;
        }
        // The index names the game server, which receives the players' credentials, and may lock players out.
        if (PublisherSignature.IsKnown && !PublisherSignature.IsSigned(text))
        {
            Log.Error("The index of versions isn't signed by the publisher.");
            DownloadFail();
            return;
        }
        var entries = IndexData.AnalysisIndex(text);
        if (entries.Count == 0)
        {
            Log.Error("The index names no version.");
            DownloadFail();
            return;
        }
        var game = GameSetting.Instance;
        var entry = IndexData.Match(entries, HotfixSetting.platform, game.channelId, Platform.Version, _setting.version);
        var mine = $"PLATFORM={HotfixSetting.platform}, CHANNEL={game.channelId}, EMBED={Platform.Version}, " +
            $"VERSIONS={_setting.version}/{_setting.packageVersion}/{_setting.downloadingVersion}";
        if (entry is null)
        {
            Log.Error(text);
            throw new InvalidDataException("index上不存在匹配的版本，\n需要联系运维更新index.txt，本机版本如下\n" + mine);
        }
        if (game.logSwitch_hotfix)
            Log.Info($"{mine}匹配到{entry.rawString}");
        // Signatures don't expire: an index that offers less than what is installed may be an old one, and its server another person's by now.
        // Before the first index such a server is better than none: a new player would begin an unconnected game on this machine.
        if (!Tool.CheckVersion(_setting.version, entry.serverPatchVersion) || !Preferences.Has(ServerKey))
            Preferences.Set(ServerKey, entry.serverIpPort);
        UseLastServer();
        (_setting.serverPackageVersion, _setting.serverPatchVersion) = (entry.serverPackageVersion, entry.serverPatchVersion);
        (_setting.serverNotice_l, _setting.serverPatch_l) = (entry.noticeURL_l, entry.staticURL_l);
        AfterIndexLoadedInner(entry);
    }

    /// <summary>Connects the game to the server that the last valid index has named.</summary>
    internal static void UseLastServer() => GameSetting.Instance.UseServer(Preferences.GetText(ServerKey));

    protected abstract void AfterIndexLoadedInner(IndexData entry);

    // The game can be played on a full disk, too.
    protected void KeepVersions()
    {
        try
        {
            WriteVersions(_setting.version, _setting.packageVersion, _setting.downloadingVersion);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure.Message);
        }
    }

    private void Fetch(string server)
    {
        _askedServer = server;
        if (IsAdmitted(server))
            _hotfixController.RoutineReg(FileTool.DownloadList(server + _setting.indexName, AfterIndexDownload, DownloadFail));
        else
            ChangeState(false);
    }

    /// <summary>Whether a server is trusted; if not, the log says why.</summary>
    protected static bool IsAdmitted(string server)
    {
        var isAdmitted = PublisherSignature.Admits(server);
        if (!isAdmitted)
            Log.Error($"Nothing is taken from {server}: without the publisher's key only a server on this machine is believed.");
        return isAdmitted;
    }
}
