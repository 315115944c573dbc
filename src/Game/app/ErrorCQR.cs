/// <summary>Posts an error report while the game's prompt is still open.</summary>
public class ErrorCQR
{
    public void Init(string errorMsg) { }

    public void SendConnect() { }
}
