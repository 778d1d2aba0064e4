namespace Vantor.Model;

/// <summary>Files from a server. A download may take as long as it likes, but not fall silent.</summary>
public static class Download
{
    public static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <param name="patience">how long the server may fall silent</param>
    /// <param name="progress">hears the share that has arrived</param>
    public static async Task<byte[]> Bytes(HttpClient http, Uri address, TimeSpan patience, Action<float>? progress = null)
    {
        using var silence = new CancellationTokenSource(patience);
        using var answer = await http.GetAsync(address, HttpCompletionOption.ResponseHeadersRead, silence.Token).ConfigureAwait(false);
        answer.EnsureSuccessStatusCode();

        using var body = await answer.Content.ReadAsStreamAsync(silence.Token).ConfigureAwait(false);
        var length = answer.Content.Headers.ContentLength ?? 0;
        var file = new MemoryStream();
        var piece = new byte[81920];
        while (true)
        {
            int count = await body.ReadAsync(piece, silence.Token).ConfigureAwait(false);
            if (count == 0) return file.ToArray();

            silence.CancelAfter(patience);
            file.Write(piece, 0, count);
            if (length > 0) progress?.Invoke((float)file.Length / length);
        }
    }
}
