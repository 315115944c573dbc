namespace as3;

/// <summary>The workspace of the desktop editor, and the addresses of the connection to it.</summary>
public class EditorGameSetting
{
    private static EditorGameSetting? _instance;

    public static EditorGameSetting Instance => _instance ??= new();

    public string editorWorkspace = "D:/EditorWorkspace/";
    public string forEditorServerSocketIpPort = "127.0.0.1:5553";
    public string fromEditorSocketIpPort = "127.0.0.1:6663";

    public void LoadSetting()
    {
    }
}
