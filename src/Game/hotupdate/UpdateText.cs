/// <summary>The indices of the updater's texts, which are available before any data is loaded.</summary>
public enum UpdateText
{
    DownloadOnWifi = 0,
    DownloadOnMobile = 1,
    DownloadBroke = 4,
    NoAnswer = 5,
    Confirm = 6,
    Cancel = 7,
    Downloading = 8,
    WritingVersion = 9,
    VersionFailed = 10,
    Idle = 12,
    NewGameNeeded = 15,
    CheckingVersion = 17,
    ComparingFiles = 18,
}
