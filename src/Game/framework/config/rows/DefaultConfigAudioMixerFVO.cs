/// <summary>One mixer value that a volume setting changes.</summary>
public class DefaultConfigAudioMixerFVO
{
    public string audioMixerPath = "";
    public string param = "";
}
