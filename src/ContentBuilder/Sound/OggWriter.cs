using OggVorbisEncoder;
using Vantor.Engine;

namespace Vantor.ContentBuilder.Sound;

/// <summary>Packs sound as ogg.</summary>
public static class OggWriter
{
    /// <summary>Takes samples (left, right, left, right) at 44,100 Hz. The encoder is also given what is heard before and after:
    /// silence, or for a loop its other end, so that the seam cannot be heard.</summary>
    public static byte[] Pack(ReadOnlySpan<float> stereo, bool loops = false, float quality = .5f)
    {
        const int chunk = 4096;
        var file = new MemoryStream();
        var info = VorbisInfo.InitVariableBitRate(2, Mixer.Rate, quality);
        var stream = new OggStream(1);
        stream.PacketIn(HeaderPacketBuilder.BuildInfoPacket(info));
        stream.PacketIn(HeaderPacketBuilder.BuildCommentsPacket(new Comments()));
        stream.PacketIn(HeaderPacketBuilder.BuildBooksPacket(info));
        WritePages(force: true);   // sound begins on a page of its own

        var state = ProcessingState.Create(info);
        int total = stereo.Length / 2;
        int lead = info.CodecSetup.BlockSizes[1] / 2;   // the encoder swallows half a block at the start
        float[][] sides = [new float[chunk], new float[chunk]];
        for (int at = -lead; !stream.Finished; at += chunk)
        {
            for (int i = 0; i < chunk; i++)
            {
                int frame = loops ? (at + i + total) % total : at + i;
                bool isSound = frame >= 0 && frame < total;
                sides[0][i] = isSound ? stereo[frame * 2] : 0;
                sides[1][i] = isSound ? stereo[frame * 2 + 1] : 0;
            }

            state.WriteData(sides, chunk, 0);
            while (!stream.Finished && state.PacketOut(out var packet))
            {
                bool isLast = packet.GranulePosition >= total;
                if (isLast) packet = new OggPacket(packet.PacketData, endOfStream: true, total, packet.PacketNumber);
                stream.PacketIn(packet);
                WritePages(force: isLast);
            }
        }
        return file.ToArray();

        void WritePages(bool force)
        {
            while (stream.PageOut(out var page, force))
            {
                file.Write(page.Header);
                file.Write(page.Body);
            }
        }
    }
}
